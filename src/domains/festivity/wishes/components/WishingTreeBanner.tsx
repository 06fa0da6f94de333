import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { Platform, View } from 'react-native';
import { FadeIn } from 'react-native-reanimated';
import { useMetrics } from '@/analytics/metrics';
import initial from '@/assets/images/wishes/wishingTree-banner-initial.jpg';
import pending from '@/assets/images/wishes/wishingTree-banner-pending.jpg';
import result from '@/assets/images/wishes/wishingTree-banner-result.jpg';
import { useDeviceInfo } from '@/core/useDeviceInfo';
import { useText } from '@/i18n/texts';
import { TovemaPressable } from '@/ui/buttons/TovemaPressable';
import { CustomIcon } from '@/ui/icons/CustomIcon';
import { TovemaImage } from '@/ui/images/TovemaImage';
import { Text } from '@/ui/text/Text';
import { gradient, legible } from '@/ui/theme/gradient';
import { BASELINE_INSET } from '@/ui/theme/scales';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { snowAtom } from '../../data/snow';
import { useGetWish } from '../data/wish';
import { stateOf } from '../rules/news';

const looks = {
  none: {
    picture: initial,
    title: 'app.festivities.christmas.wishingTree.title',
    cta: 'app.festivities.christmas.wishingTree.cta',
    name: 'Doe nu je wens',
  },
  pending: {
    picture: pending,
    title: 'app.festivities.christmas.wishingTree.titlePending',
    cta: 'app.festivities.christmas.wishingTree.ctaPending',
    name: 'Bekijk je wens',
  },
  answered: {
    picture: result,
    title: 'app.festivities.christmas.wishingTree.titleResult',
    cta: 'app.festivities.christmas.wishingTree.ctaResult',
    name: 'Check of je wens uitkomt',
  },
} as const;

interface Props {
  /** Called when it is known whether the banner appears. */
  onSettled?: () => void;
}

/**
 * Shows a banner that opens the wishing tree. If the guest has already made a wish, the banner
 * opens this wish.
 */
export function WishingTreeBanner({ onSettled }: Props) {
  const text = useText();
  const { colors, space } = useTheme();
  const { isTablet } = useDeviceInfo();
  const { navigate } = useNavigation();
  const { logEvent } = useMetrics();
  const { data: wish, isPending, isError, failureCount } = useGetWish();
  const isSettled = !isPending || failureCount > 0;
  useEffect(() => {
    if (isSettled) onSettled?.();
  }, [isSettled, onSettled]);
  if (isPending || isError) return null;

  const state = stateOf(wish);
  const { picture, title, cta, name } = looks[state];
  const open = () => {
    logEvent('FestivityBanner', { festivity_name: 'Christmas', banner_name: name });
    if (Platform.OS === 'android') snowAtom.set(false);
    if (!wish) navigate('WishingTree');
    else if (state !== 'none') navigate('MakeAWishResult');
  };

  return (
    <TovemaPressable
      testID="wishing-tree-banner"
      entering={FadeIn}
      onPress={open}
      style={{
        minHeight: isTablet ? 220 : 148,
        marginVertical: space.l,
        marginHorizontal: -BASELINE_INSET,
        padding: space.l,
        justifyContent: 'flex-end',
        gap: space.s,
        borderRadius: 12,
        overflow: 'hidden',
      }}
    >
      <TovemaImage
        localSource={picture}
        containerStyle={{ position: 'absolute', inset: 0 }}
        style={{ width: '100%', height: '100%' }}
      />
      <View
        style={[
          { position: 'absolute', inset: 0 },
          gradient(270, 'rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.2) 30%', `${colors.bottomBar} 75%`),
        ]}
      />
      <Text
        type="title"
        size="l"
        useParser
        // Limits the width, so that the text covers neither the card nor the bell in the image.
        style={[legible, { maxWidth: state === 'none' ? '66%' : '62%', lineHeight: 24 }]}
      >
        {text(title)}
      </Text>
      <View style={{ flexDirection: 'row', alignItems: 'center' }}>
        <Text bold useParser>
          {text(cta)}
        </Text>
        <CustomIcon name="chevron-right" size="s" />
      </View>
    </TovemaPressable>
  );
}
