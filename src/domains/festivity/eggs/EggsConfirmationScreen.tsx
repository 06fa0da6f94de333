import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import meadow from '@/app/assets/images/easter.jpg';
import pimmo from '@/app/assets/images/pimmo-easter.jpg';
import { ConfirmationScreen, WITH_MASCOT } from '@/app/components/content/ConfirmationScreen';
import { useScreenSize } from '@/app/components/screen/useScreenSize';
import { useBrand } from '@/app/components/theme/ThemeProvider';
import { getAppMediaUrl } from '@/app/core/appMedia';
import { useText } from '@/app/i18n/texts';
import { finishHunt } from './hunt';

/** The mascot stands on the picture's lower edge, as wide as the screen. */
const standing = (width: number) =>
  ({
    position: 'absolute',
    width: width + 8,
    height: 1.2 * width,
    left: -4,
    right: -4,
    bottom: -4,
  }) as const;

/** The end of the hunt, however the guest leaves it. */
export function EggsConfirmationScreen() {
  const text = useText();
  const { TVK } = useBrand();
  const { height } = useScreenSize();
  const navigation = useNavigation();
  useEffect(() => navigation.addListener('beforeRemove', finishHunt), [navigation]);

  // On a low screen nobody juggles before the picture, and the second brand has no mascot.
  const picture = TVK && height < WITH_MASCOT ? pimmo : meadow;
  return (
    <ConfirmationScreen
      title={text('app.festivities.easter.gratulation.title')}
      text={text('app.festivities.easter.gratulation.text')}
      localImage={picture}
      animation={getAppMediaUrl('pimmo-easter')}
      animationPosition={standing}
    />
  );
}
