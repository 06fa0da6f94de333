import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import feedback from '@/assets/images/pimmo-feedback.jpg';
import startPicture from '@/assets/images/start.jpg';
import { RelativeHeaderArea } from '../headers/RelativeHeaderArea';
import { StickyHeader } from '../headers/StickyHeader';
import { StickyImageHeader, type StickyImageHeaderProps } from '../headers/StickyImageHeader';
import { useStickyImageHeaderDimensions } from '../headers/useStickyImageHeaderDimensions';
import { useBadge } from '../images/useBadge';
import { ListItems } from '../lists/ListItems';
import { ScreenContainer } from '../screen/ScreenContainer';
import { ScreenScrollContainer } from '../screen/ScreenScrollContainer';

const items = Array.from({ length: 14 }, (_, index) => ({
  id: String(index),
  title: `Row ${index + 1}`,
  icon: 'camping' as const,
}));

const navigation = { goBack: () => history.back() };

function useScroll() {
  const offset = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(event => offset.set(event.contentOffset.y));
  return { offset, onScroll };
}

export function TabScreen() {
  const { offset, onScroll } = useScroll();
  return (
    <ScreenContainer>
      <StickyHeader
        title="Your bookings"
        subTitle="Two weeks to go"
        bigTitle
        main
        scrollOffset={offset}
      />
      <ScreenScrollContainer animated topPadding={false} onScroll={onScroll} testID="body">
        <RelativeHeaderArea additionalHeight />
        <ListItems items={items} />
      </ScreenScrollContainer>
    </ScreenContainer>
  );
}

export function TabWithoutSubtitleScreen() {
  const { offset, onScroll } = useScroll();
  return (
    <ScreenContainer>
      <StickyHeader title="Profile" bigTitle main scrollOffset={offset} />
      <ScreenScrollContainer animated topPadding={false} onScroll={onScroll} testID="body">
        <RelativeHeaderArea />
        <ListItems items={items} />
      </ScreenScrollContainer>
    </ScreenContainer>
  );
}

export function PushedScreen() {
  return (
    <ScreenContainer>
      <StickyHeader title="Travel company" showClose navigation={navigation} />
      <ScreenScrollContainer topPadding={false}>
        <ListItems items={items} />
      </ScreenScrollContainer>
    </ScreenContainer>
  );
}

function WithPicture({ badge, ...header }: Partial<StickyImageHeaderProps> & { badge?: string }) {
  const { offset, onScroll } = useScroll();
  const { EXPANDED_HEADER_HEIGHT } = useStickyImageHeaderDimensions(header.size);
  const { reactBadge, skiaBadge } = useBadge({
    text: badge,
    y: EXPANDED_HEADER_HEIGHT - 38,
    scrollOffset: offset,
  });
  return (
    <ScreenContainer>
      <StickyImageHeader
        images={[startPicture]}
        title="By the lake"
        {...header}
        scrollOffset={offset}
        skiaBadge={badge && skiaBadge}
      >
        {badge && reactBadge}
      </StickyImageHeader>
      <ScreenScrollContainer
        animated
        onScroll={onScroll}
        contentContainerStyle={{ paddingTop: EXPANDED_HEADER_HEIGHT }}
      >
        <ListItems items={items} />
      </ScreenScrollContainer>
    </ScreenContainer>
  );
}

export const PictureScreen = () => <WithPicture />;
export const PicturesScreen = () => (
  <WithPicture images={[startPicture, feedback, startPicture]} titleOverImage={false} />
);
export const PulledBackScreen = () => (
  <WithPicture size="keytab" pullBack alwaysBlur accelerate={1.2} opacityThreshold={200} />
);

export const BadgeScreen = () => <WithPicture badge="12 to 19 July" />;
