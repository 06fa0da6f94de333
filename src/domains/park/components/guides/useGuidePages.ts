import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { usePanGesture } from 'react-native-gesture-handler';
import { useAnimatedReaction, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useSurvicate } from '@/analytics/metrics';
import { useGetReservation } from '@/records/reservation';
import { useGoBackHandler } from '@/ui/screen/useGoBackHandler';
import { useScreenSize } from '@/ui/screen/useScreenSize';
import type { ServerGuide } from '../../data/guides';
import { useReadGuides } from '../../data/readGuides';
import { useGuideEvents } from '../../data/useGuideEvents';
import { getRow, type Place, reachOf, restOf } from '../../rules/guideRow';
import { checkIfGuideIsRead } from '../../rules/guides';

/**
 * Durations of the animations, in milliseconds: after a swipe, and when the button opens the next
 * slide or the next guide.
 */
const SNAP = { duration: 200 };
const SLIDE_TURN = { duration: 300 };
const GUIDE_TURN = { duration: 500 };
const SURVEY_DELAY = 1000;

/** Marks the visible guide as read for the current booking. */
function useMarkRead(guide: ServerGuide) {
  const { data: booking } = useGetReservation();
  const { setReadGuides } = useReadGuides();
  const id = guide.id ?? '';
  const bookingReference = booking && (booking.bookingReference ?? '');
  useEffect(() => {
    if (bookingReference === undefined) return;
    const isSame = (entry: { id: string; bookingReference: string }) =>
      entry.id === id && entry.bookingReference === bookingReference;
    setReadGuides(list => (list.some(isSame) ? list : [...list, { id, bookingReference }]));
  }, [setReadGuides, id, bookingReference]);
}

/**
 * Returns the state of the screen with the guides. The slides of all guides form one row. `at` is
 * the position in this row, for example 0.5 between the first two slides.
 */
export function useGuidePages(guides: readonly ServerGuide[]) {
  const navigation = useNavigation();
  const { width } = useScreenSize();
  const { invokeEvent } = useSurvicate();
  const events = useGuideEvents();
  const { readGuides } = useReadGuides();
  const [readBefore] = useState(readGuides);
  const [row] = useState(() => getRow(guides));
  const [index, setIndex] = useState(0);
  const at = useSharedValue(0);
  /** Position of the finger when it touched the screen. */
  const touch = useSharedValue({ x: 0, y: 0 });
  /**
   * Position in the row of slides at the start of a horizontal swipe. It is null during a vertical
   * swipe.
   */
  const grip = useSharedValue<number | null>(null);
  /**
   * Indexes of the current slide and of the open guide. The button changes `guide` before its
   * animation starts, so that `goOn` ignores further taps. While the last guide closes, `guide` is
   * `guides.length`.
   */
  const latest = useRef({ index: 0, guide: 0 });

  const placeOf = (position: number) => row[position] as Place;
  const guideAt = (position: number) => guides[placeOf(position).guide] as ServerGuide;
  const guide = guideAt(index);
  useMarkRead(guide);

  const moveOn = (next: number, origin: 'button' | 'swipe') => {
    events.completed(guides[next - 1] as ServerGuide);
    const entered = guides[next] as ServerGuide;
    events.began(entered, checkIfGuideIsRead(entered, readBefore), origin);
    latest.current.guide = next;
  };

  const show = (position: number) => {
    const before = placeOf(latest.current.index);
    const now = placeOf(position);
    latest.current.index = position;
    if (now.guide === before.guide) {
      events.left(guideAt(position), before.slide + 1, now.slide > before.slide, 'swipe');
    }
    setIndex(position);
  };
  useAnimatedReaction(
    () => Math.round(at.get()),
    (now, before) => {
      if (before !== null && now !== before) scheduleOnRN(show, now);
    },
  );

  const settle = (position: number) => {
    const now = placeOf(position).guide;
    if (now > latest.current.guide) moveOn(now, 'swipe');
    // The guest can interrupt the button's animation and swipe back, so `guide` is set to the guide
    // that is visible now. While the last guide closes, `guide` stays unchanged.
    else if (latest.current.guide < guides.length) latest.current.guide = now;
  };
  const swipe = usePanGesture({
    maxPointers: 1,
    activeOffsetX: [-10, 10],
    onBegin: ({ absoluteX, absoluteY }) => touch.set({ x: absoluteX, y: absoluteY }),
    onActivate({ absoluteX, absoluteY }) {
      // Compares the directions, because a vertical swipe can also move the finger sideways.
      const { x, y } = touch.get();
      const isSideways = Math.abs(absoluteX - x) > Math.abs(absoluteY - y);
      grip.set(isSideways ? at.get() : null);
    },
    onUpdate({ absoluteX }) {
      const from = grip.get();
      if (from === null) return;
      const { low, high } = reachOf(row, Math.round(from));
      at.set(Math.min(high, Math.max(low, from + (touch.get().x - absoluteX) / width)));
    },
    onDeactivate({ velocityX }) {
      const from = grip.get();
      if (from === null) return;
      const rest = restOf(at.get(), -velocityX / width, reachOf(row, Math.round(from)));
      // Runs after the animation. Does nothing if the guest has interrupted the animation by
      // touching the slide.
      const rested = (finished?: boolean) => {
        'worklet';
        if (finished) scheduleOnRN(settle, rest);
      };
      at.set(withTiming(rest, SNAP, rested));
    },
  });

  const goOn = () => {
    const { slide, count, guide: position } = placeOf(index);
    // Ignores a second tap while the next guide opens or the last one closes.
    if (latest.current.guide > position) return;
    settle(index);
    if (slide < count - 1) {
      events.left(guide, slide + 1, true, 'button');
      at.set(withTiming(index + 1, SLIDE_TURN));
    } else if (position < guides.length - 1) {
      moveOn(position + 1, 'button');
      at.set(withTiming(index + 1, GUIDE_TURN));
    } else {
      events.completed(guide);
      events.finished(guide);
      latest.current.guide = guides.length;
      navigation.goBack();
    }
  };

  const reportClose = () => {
    events.completed(guide);
    events.closed(guide);
  };
  useGoBackHandler(() => {
    reportClose();
    return false;
  });

  useEffect(
    () => () => {
      const last = row[latest.current.index]?.guide;
      const name = `guides_close_${guides.at(-1)?.id}`;
      if (last === guides.length - 1) setTimeout(() => invokeEvent(name), SURVEY_DELAY);
    },
    [row, guides, invokeEvent],
  );

  return { row, index, at, swipe, goOn, reportClose, navigation };
}
