import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { TopShade } from '@/ui/effects/TopShade';
import { StickyHeader } from '@/ui/headers/StickyHeader';
import { useStickyImageHeaderDimensions } from '@/ui/headers/useStickyImageHeaderDimensions';
import { Background } from '@/ui/screen/Background';
import { useScreenSize } from '@/ui/screen/useScreenSize';
import { useTheme } from '@/ui/theme/ThemeProvider';
import type { ServerGuide } from '../../data/guides';
import { EYE, placeFace, turnOf } from '../../rules/guideRow';
import { GuideNextButton } from './GuideNextButton';
import { GuideSlide } from './GuideSlide';
import { Stepper } from './Stepper';

interface Props {
  guide: ServerGuide;
  isLastGuide: boolean;
  /** Index of the guide's first slide among the slides of all guides. */
  first: number;
  at: SharedValue<number>;
  /**
   * Index of the visible slide in this guide. While another guide is open, it is the slide that
   * becomes visible first when the guest swipes to this guide.
   */
  slide: number;
  isOpen: boolean;
  navigation: { goBack(): void };
  onNext: () => void;
  onClose: () => void;
  onScrollText: () => void;
}

/**
 * Shows a guide in full screen. The guides look like the sides of a cube, which rotates when the
 * guest moves from one guide to the next.
 */
export function Guide({
  guide,
  isLastGuide,
  first,
  at,
  slide,
  isOpen,
  navigation,
  onNext,
  onClose,
  onScrollText,
}: Props) {
  const { colors } = useTheme();
  const { width } = useScreenSize();
  const { EXPANDED_HEADER_HEIGHT } = useStickyImageHeaderDimensions('m');
  const slides = guide.slides ?? [];
  const count = slides.length || 1;

  const place = useAnimatedStyle(() => {
    const turn = turnOf(at.get(), first, count);
    return {
      opacity: Math.abs(turn) < 1 ? 1 : 0,
      transform: [{ translateX: placeFace(turn).x * width }],
    };
  });
  // This inner view rotates the guide, and the outer view moves it sideways. Android would draw a
  // wrong perspective if one view were both rotated and moved.
  const face = useAnimatedStyle(() => {
    const { angle, scale } = placeFace(turnOf(at.get(), first, count));
    return { transform: [{ perspective: EYE * width }, { rotateY: `${angle}rad` }, { scale }] };
  });
  const moved = useAnimatedStyle(() => ({
    transform: [{ translateX: -width * Math.min(count - 1, Math.max(0, at.get() - first)) }],
  }));

  return (
    <Animated.View
      style={[{ position: 'absolute', inset: 0, pointerEvents: isOpen ? 'auto' : 'none' }, place]}
    >
      <Animated.View style={[{ flex: 1, overflow: 'hidden', backgroundColor: colors.white }, face]}>
        <Background isCovered={!isOpen} passesFocus>
          <Animated.View style={[{ flex: 1, flexDirection: 'row', width: count * width }, moved]}>
            {slides.map((each, index) => (
              <GuideSlide
                key={each.id}
                slide={each}
                isOpen={index === slide}
                onScrollText={onScrollText}
              />
            ))}
          </Animated.View>
          <TopShade height={EXPANDED_HEADER_HEIGHT} strength={0.8} />
          <StickyHeader
            transparent
            title={guide.title?.replaceAll('*', '')}
            showClose
            navigation={navigation}
            onClose={onClose}
          />
          <Stepper count={count} first={first} at={at} />
          <GuideNextButton
            slide={slides[slide]}
            isLastSlide={slide >= count - 1}
            isLastGuide={isLastGuide}
            onPress={onNext}
          />
        </Background>
      </Animated.View>
    </Animated.View>
  );
}
