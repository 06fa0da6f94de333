import { type RefObject, useRef, useState } from 'react';
import { FlatList, type ListViewToken, View } from 'react-native';
import { useText } from '@/i18n/texts';
import { useUserUpdater } from '@/session/userContext';
import { Illustration } from '@/ui/illustrations/Illustration';
import { useScreenSize } from '@/ui/screen/useScreenSize';
import { BottomSheetProvider } from '@/ui/sheet/BottomSheetProvider';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { DottedList } from '../DottedList';
import { OnboardingActions } from './OnboardingActions';
import { ProgressBar } from './ProgressBar';
import { type OnboardingSlide, slides } from './slides';
import { useSideSpace } from './useSideSpace';

/** A slide counts as the current one as soon as this much of it shows, in percent. */
const viewability = { itemVisiblePercentThreshold: 80 };

/** Milliseconds in which the second of two quick taps follows. The tabs lie where the last button does. */
const DOUBLE_TAP = 300;

/** What a new guest sees first. The sheets that it opens lie over it, so it has a host of its own. */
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
        // A tablet that is turned has pages of another width.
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
  /** The others stand ready beside the screen, where nobody shall hear them. */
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
    </View>
  );
}
