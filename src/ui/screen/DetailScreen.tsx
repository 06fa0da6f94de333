import type { ReactNode } from 'react';
import type Animated from 'react-native-reanimated';
import { useAnimatedRef, useScrollOffset } from 'react-native-reanimated';
import { StickyImageHeader } from '../headers/StickyImageHeader';
import { useStickyImageHeaderDimensions } from '../headers/useStickyImageHeaderDimensions';
import type { IconName } from '../icons/CustomIcon';
import { BADGE_HEIGHT, useBadge } from '../images/useBadge';
import { spaceDefaults as space } from '../theme/scales';
import { ScreenContainer } from './ScreenContainer';
import { ScreenScrollContainer } from './ScreenScrollContainer';
import { useScreenSize } from './useScreenSize';

interface Props {
  title?: string | null;
  image?: string | null;
  /** True while the image's URL is being loaded. The placeholder image is hidden meanwhile. */
  awaitsImage?: boolean;
  /** Label over the image. */
  badge?: { text: string; icon: IconName };
  /** Bar at the bottom of the screen, over the end of the content. */
  bar?: ReactNode;
  testId?: string;
  children: ReactNode;
}

/**
 * Shows the details of a place or an event. The image at the top collapses when the guest scrolls.
 */
export function DetailScreen({ title, image, awaitsImage, badge, bar, testId, children }: Props) {
  const { width } = useScreenSize();
  const { EXPANDED_HEADER_HEIGHT } = useStickyImageHeaderDimensions('m');
  const scrollRef = useAnimatedRef<Animated.ScrollView>();
  const scrollOffset = useScrollOffset(scrollRef);
  const { reactBadge, skiaBadge } = useBadge({
    ...badge,
    y: EXPANDED_HEADER_HEIGHT - space.m - BADGE_HEIGHT,
    containerSize: width,
    scrollOffset,
  });

  return (
    <ScreenContainer>
      <StickyImageHeader
        scrollOffset={scrollOffset}
        title={title ?? ''}
        images={[image]}
        showFallbackImage={!awaitsImage}
        skiaBadge={badge && skiaBadge}
      >
        {badge && reactBadge}
      </StickyImageHeader>
      <ScreenScrollContainer
        animated
        testID={testId}
        topPadding={false}
        forceBottomInset={Boolean(bar)}
        scrollRef={scrollRef}
        contentContainerStyle={{ paddingTop: EXPANDED_HEADER_HEIGHT }}
      >
        {children}
      </ScreenScrollContainer>
      {bar}
    </ScreenContainer>
  );
}
