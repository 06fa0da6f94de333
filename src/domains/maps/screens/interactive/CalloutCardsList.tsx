import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { FlatList, type ViewStyle } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import type { View } from '@/platform/map';
import type { Facility } from '@/records/facilities';
import { useScreenSize } from '@/ui/screen/useScreenSize';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { MarkerButtons } from '../../components/MarkerButtons';
import { MARKER_CALLOUT_HEIGHT, SwipeableCalloutCard } from '../../components/SwipeableCalloutCard';
import { useRestingView } from '../../data/mapView';
import { markersWithCard } from '../../rules/cards';
import type { MapMarker } from '../../rules/marker';
import { MarkerCalloutFacility } from './MarkerCalloutFacility';

/** Time without scrolling after which the list of cards counts as resting, in milliseconds. */
const SCROLL_REST = 120;
const WIDEST = 420;
/** Distance between the cards and the lower edge of the screen, in points. */
const BOTTOM = 24;
/** Height of the lower part of the screen that the cards cover, in points. */
export const CARDS_HEIGHT = MARKER_CALLOUT_HEIGHT + BOTTOM;

// These styles make browsers stop scrolling at a card, because browsers ignore `snapToInterval`.
const snaps = { scrollSnapType: 'x mandatory', touchAction: 'pan-x' } as ViewStyle;
const snapsHere = { scrollSnapAlign: 'center' } as ViewStyle;

interface Props {
  parkCode: string;
  facilities: Facility[];
  markers: MapMarker[];
  /** Id of the marker whose card is visible, or an empty text. */
  selected: string;
  view: SharedValue<View>;
  scaleFrom: number;
  onChoose: (marker: MapMarker) => void;
  /** Called when the guest has swiped to another card. */
  onChange: (marker: MapMarker) => void;
  onClose: () => void;
}

/** Shows the card of the selected marker. The guest can swipe to the cards of other markers. */
export function CalloutCardsList({
  parkCode,
  facilities,
  markers,
  selected,
  view,
  scaleFrom,
  onChoose,
  onChange,
  onClose,
}: Props) {
  const { space } = useTheme();
  const { width: screen } = useScreenSize();
  const margin = space.s;
  const width = Math.min(WIDEST, screen - 2 * margin - 2 * space.xl);
  const interval = width + 2 * margin;
  const side = (screen - interval) / 2;

  const seen = useRestingView(view);
  const withCard = markersWithCard(markers, seen, scaleFrom);
  const cards = markers.filter(marker => marker.id === selected || withCard.includes(marker));

  const leaveLost = useEffectEvent(() => {
    if (selected && !withCard.some(({ id }) => id === selected)) onClose();
  });
  useEffect(() => {
    if (seen) leaveLost();
  }, [seen]);

  const list = useRef<FlatList<MapMarker>>(null);
  const shown = useRef('');
  const index = cards.findIndex(({ id }) => id === selected);
  // When this text changes, the list scrolls to the selected card again. The text includes
  // `interval`, the distance from one card to the next, because rotating a tablet changes this
  // distance.
  const order = [interval, ...cards.map(({ id }) => id)].join();
  const showSelected = useEffectEvent(() => {
    // Scrolls to the selected card. After a swipe, `shown` already contains this card and the
    // current order of the cards, so the list doesn't scroll again.
    if (index >= 0 && shown.current !== `${selected} ${order}`) {
      list.current?.scrollToOffset({ offset: index * interval, animated: shown.current !== '' });
    }
    shown.current = selected && `${selected} ${order}`;
  });
  useEffect(() => {
    if (order) showSelected();
  }, [selected, order]);

  const [isScrolling, setIsScrolling] = useState(false);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  const settle = (offset: number) => {
    setIsScrolling(false);
    const marker = cards[Math.round(offset / interval)];
    if (!selected || !marker || marker.id === selected) return;
    shown.current = `${marker.id} ${order}`;
    onChange(marker);
  };
  useEffect(() => () => clearTimeout(rest.current), []);

  return (
    <>
      <MarkerButtons
        markers={withCard}
        selected={selected}
        region={seen.region}
        onPress={onChoose}
      />
      <SwipeableCalloutCard
        isOpen={index >= 0}
        onCloseSwipe={onClose}
        isHandleHidden={isScrolling}
        bottom={BOTTOM}
      >
        <FlatList
          ref={list}
          horizontal
          data={cards}
          keyExtractor={({ id }) => id}
          getItemLayout={(_, at) => ({ length: interval, offset: side + interval * at, index: at })}
          snapToInterval={interval}
          decelerationRate="fast"
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={({ nativeEvent: { contentOffset } }) => {
            const { x } = contentOffset;
            setIsScrolling(true);
            clearTimeout(rest.current);
            rest.current = setTimeout(() => settle(x), SCROLL_REST);
          }}
          style={snaps}
          contentContainerStyle={{ paddingHorizontal: side }}
          renderItem={({ item }) => (
            <MarkerCalloutFacility
              marker={item}
              facility={facilities.find(({ id }) => id === item.facilityId)}
              parkCode={parkCode}
              width={width}
              margin={margin}
              style={snapsHere}
            />
          )}
        />
      </SwipeableCalloutCard>
    </>
  );
}
