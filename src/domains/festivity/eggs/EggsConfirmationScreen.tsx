import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useReducedMotion } from 'react-native-reanimated';
import meadow from '@/assets/images/easter.jpg';
import pimmo from '@/assets/images/pimmo-easter.jpg';
import { getAppMediaUrl } from '@/core/appMedia';
import { useText } from '@/i18n/texts';
import { ConfirmationScreen, WITH_MASCOT } from '@/ui/content/ConfirmationScreen';
import { useScreenSize } from '@/ui/screen/useScreenSize';
import { useBrand } from '@/ui/theme/ThemeProvider';
import { finishHunt } from './hunt';

/**
 * Returns the position of the animated mascot. It stands at the image’s lower edge and is as wide
 * as the screen.
 */
const standing = (width: number) =>
  ({
    position: 'absolute',
    width: width + 8,
    height: 1.2 * width,
    left: -4,
    right: -4,
    bottom: -4,
  }) as const;

/** Congratulates the guest on finding all Easter eggs. Closing the screen ends the egg hunt. */
export function EggsConfirmationScreen() {
  const text = useText();
  const { TVK } = useBrand();
  const { height } = useScreenSize();
  const isCalm = useReducedMotion();
  const navigation = useNavigation();
  useEffect(() => navigation.addListener('beforeRemove', finishHunt), [navigation]);

  // In a low window or with reduced motion, no animated mascot appears, so the image contains the
  // mascot. The Orlimont app has no mascot.
  const picture = TVK && (isCalm || height < WITH_MASCOT) ? pimmo : meadow;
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
