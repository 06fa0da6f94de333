import { type RefObject, useRef, useState } from 'react';
import { FlatList, type ListViewToken, View } from 'react-native';
import { useText } from '@/i18n/texts';
import { useUserUpdater } from '@/session/userContext';
import { Illustration } from '@/ui/illustrations/Illustration';
import { useScreenSize } from '@/ui/screen/useScreenSize';
import { BottomSheetProvider } from '@/ui/sheet/BottomSheetProvider';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { checksInByLocation } from '../../arrival/geofence';
import { DottedList } from '../DottedList';
import { OnboardingActions } from './OnboardingActions';
import { ProgressBar } from './ProgressBar';
import { type OnboardingSlide, slides } from './slides';
import { useSideSpace } from './useSideSpace';

/** A slide counts as the current one when at least this part of it is visible, in percent. */
const viewability = { itemVisiblePercentThreshold: 80 };

/**
 * Delay before the tabs appear, in milliseconds. The second tap of a double tap on the last button
 * would otherwise press a tab.
 */
const DOUBLE_TAP = 300;

/** Shows the introduction at the first start. Its own provider lets bottom sheets open above it. */
export function Onboarding() {
  return (
    <BottomSheetProvider>
      <Slides />
    </BottomSheetProvider>
  );
}

function Slides() {
  const { colors, space } = useTheme();
  const { width, insets } = useScreenSize();
  const side = useSideSpace();
  const { setUserState } = useUserUpdater();
  const list = useRef<FlatList<OnboardingSlide>>(null);
  const [current, setCurrent] = useState(0);
  const slide = slides[current];

  return (
    <View
      style={{
        flex: 1,
        backgroundColor: colors.white,
        paddingTop: insets.top,
        paddingBottom: insets.bottom + space.xl,
      }}
    >
      <ProgressBar
        length={slides.length}
        activeStep={current}
        style={{ marginHorizontal: side, marginTop: space.l }}
      />
      <SlideList
        // Creates the list again when a tablet is rotated, because the width of the slides changes.
        key={width}
        list={list}
        current={current}
        onChange={setCurrent}
      />
      {slide && (
        <OnboardingActions
          slide={slide}
          gotoSlide={index => list.current?.scrollToIndex({ index, animated: true })}
          closeOnboarding={() => setTimeout(setUserState, DOUBLE_TAP, 'onboarded')}
        />
      )}
    </View>
  );
}

interface Seen {
  viewableItems: ListViewToken[];
}

interface ListProps {
  list: RefObject<FlatList<OnboardingSlide> | null>;
  current: number;
  onChange: (index: number) => void;
}

function SlideList({ list, current, onChange }: ListProps) {
  const { width } = useScreenSize();
  const [first] = useState(current);
  const [height, setHeight] = useState(0);
  const [onViewableItemsChanged] = useState(() => ({ viewableItems }: Seen) => {
    const index = viewableItems[0]?.index;
    if (typeof index === 'number') onChange(index);
  });
  const slide = slides[current];
  return (
    <FlatList
      ref={list}
      horizontal
      pagingEnabled
      disableIntervalMomentum
      showsHorizontalScrollIndicator={false}
      scrollEnabled={!slide?.hasAction}
      data={slides}
      initialScrollIndex={first}
      keyExtractor={({ id }) => id}
      getItemLayout={(_, index) => ({ length: width, offset: width * index, index })}
      viewabilityConfig={viewability}
      onViewableItemsChanged={onViewableItemsChanged}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      renderItem={({ item }) => (
        <Slide slide={item} isCurrent={item === slide} width={width} height={height} />
      )}
      style={{ flex: 1 }}
    />
  );
}

function Slide({
  slide,
  isCurrent,
  width,
  height,
}: {
  slide: OnboardingSlide;
  /** True for the visible slide. Screen readers ignore all other slides. */
  isCurrent: boolean;
  width: number;
  height: number;
}) {
  const text = useText();
  const { space } = useTheme();
  const side = useSideSpace();
  return (
    <View
      aria-hidden={!isCurrent}
      style={{
        width,
        height,
        paddingVertical: space.xxl,
        paddingHorizontal: side,
        justifyContent: 'flex-end',
      }}
    >
      <Illustration illustration={slide.illustration} />
      <Text type="title" size="xxl" useParser role="heading" style={{ marginTop: space.xl }}>
        {text(slide.title)}
      </Text>
      {typeof slide.body === 'string' ? (
        <Text color="dark" style={{ marginTop: space.m }}>
          {text(slide.body)}
        </Text>
      ) : (
        <DottedList items={slide.body.map(text)} />
      )}
      {slide.id === 'locationPermission' && checksInByLocation && (
        <Text color="dark" style={{ marginTop: space.m }}>
          {text('app.permissions.location.whileClosed')}
        </Text>
      )}
    </View>
  );
}
