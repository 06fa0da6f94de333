import { useContext, useEffect, useState } from 'react';
import { type ImageRequireSource, type LayoutRectangle, View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { useMetrics } from '@/analytics/metrics';
import circle from '@/assets/birthday/particle-circle.svg';
import rectangle from '@/assets/birthday/particle-rectangle.svg';
import shadow from '@/assets/birthday/particle-shadow.svg';
import star from '@/assets/birthday/particle-star.svg';
import present from '@/assets/birthday/present.svg';
import openPresent from '@/assets/birthday/present-open.svg';
import { format, useText } from '@/i18n/texts';
import { TovemaPressable } from '@/ui/buttons/TovemaPressable';
import { CustomIcon } from '@/ui/icons/CustomIcon';
import { TovemaImage } from '@/ui/images/TovemaImage';
import { useScreenSize } from '@/ui/screen/useScreenSize';
import { Text } from '@/ui/text/Text';
import type { Birthday } from '@/ui/theme/festivities';
import { gradient } from '@/ui/theme/gradient';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { SoundContext } from '../data/sounds';

/** Half the width of the image of a present, in points. */
const PRESENT_REACH = 50;

const invitation = {
  title: 'app.festivities.birthday.banner.title.pending',
  subtitle: 'app.festivities.birthday.banner.subtitle.pending',
  cta: 'app.festivities.birthday.banner.cta.pending',
} as const;
const anotherRound = {
  title: 'app.festivities.birthday.banner.title.tryAgain',
  subtitle: 'app.festivities.birthday.banner.subtitle.tryAgain',
  cta: 'app.festivities.birthday.banner.cta.tryAgain',
} as const;

interface Props {
  birthday: Birthday;
  onPress: () => void;
}

/** Invites the guest to the birthday game, or to another round. */
export function BirthdayBanner({ birthday, onPress }: Props) {
  const { colors, space } = useTheme();
  const { width } = useScreenSize();
  const { logEvent } = useMetrics();
  const { loadSounds } = useContext(SoundContext);
  const text = useText();
  const [size, setSize] = useState<LayoutRectangle>();
  const opacity = useSharedValue(0);
  const scale = useSharedValue(0.5);
  const look = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ scale: scale.get() }],
  }));

  useEffect(() => {
    logEvent('BirthdayBannerShown');
  }, [logEvent]);

  const measure = (layout: LayoutRectangle) => {
    if (!layout.width || !layout.height) return;
    setSize(layout);
    opacity.set(withTiming(1, { duration: 200 }));
    scale.set(withSpring(1));
  };
  const press = () => {
    logEvent('BirthdayFlowBegin');
    loadSounds('birthday');
    onPress();
  };

  /** Width of the space beside the text, in points. It contains the image of the present. */
  const side = Math.max(width / 6, PRESENT_REACH + space.l);
  const { title, subtitle, cta } = birthday.birthdayGamePlayed ? anotherRound : invitation;
  const line = {
    useParser: true,
    style: {
      color: '#FFFFFF',
      textShadowColor: 'rgba(0, 0, 0, 0.25)',
      textShadowOffset: { width: 0, height: 0 },
      textShadowRadius: 4,
    },
  };
  return (
    <Animated.View style={[{ marginBottom: space.l }, look]}>
      <TovemaPressable
        testID="birthday-banner"
        onPress={press}
        activeOpacity={0.9}
        onLayout={({ nativeEvent }) => measure(nativeEvent.layout)}
      >
        <View
          style={[
            { position: 'absolute', inset: 0, borderRadius: space.m },
            { backgroundColor: colors.primary },
            gradient(90, colors.gradientPrimary1, `${colors.gradientPrimary2} 60%`),
          ]}
        />
        {size && <Decorations {...size} side={side} isOpen={birthday.birthdayGamePlayed} />}
        <View style={{ padding: space.l, marginRight: side }}>
          <Text {...line} type="title" size="l">
            {format(text(title), birthday.name)}
          </Text>
          <Text {...line}>{text(subtitle)}</Text>
          <View style={{ flexDirection: 'row', alignItems: 'center', marginTop: space.m }}>
            <Text {...line} bold>
              {text(cta)}
            </Text>
            <CustomIcon name="chevron-right" size="s" style={{ color: '#FFFFFF' }} />
          </View>
        </View>
      </TovemaPressable>
    </Animated.View>
  );
}

interface DecorationsProps extends Pick<LayoutRectangle, 'width' | 'height'> {
  side: number;
  isOpen: boolean;
}

/** Shows the decorative images, which extend over the banner’s edges. */
function Decorations({ width, height, side, isOpen }: DecorationsProps) {
  const { space } = useTheme();
  const right = width - space.l;
  // Horizontal centre of the small ball, one of the decorative images, in points.
  const ball = width - side + 14;
  const pictures: [ImageRequireSource, x: number, y: number, width: number, height: number][] = [
    isOpen
      ? [openPresent, right - PRESENT_REACH - 5, height / 2 - 52.5, 105, 105]
      : [present, right - PRESENT_REACH, height / 2 - 70, 100, 140],
    [star, width / 2 + space.xxl, height - 14, 28, 28],
    [rectangle, space.s, height / 2 - space.xxl, 24, 24],
    [shadow, ball - 24, space.l, 28, 28],
    [circle, ball - 7, space.l, 14, 14],
  ];
  return (
    <View
      style={{
        position: 'absolute',
        left: -space.l,
        top: -space.l / 2,
        width: width + 2 * space.l,
        height: height + space.l,
        overflow: 'hidden',
        pointerEvents: 'none',
      }}
    >
      {pictures.map(([picture, left, top, width, height]) => (
        <TovemaImage
          key={picture}
          localSource={picture}
          resizeMode="contain"
          containerStyle={{ position: 'absolute', left, top }}
          style={{ width, height }}
        />
      ))}
    </View>
  );
}
