import type { Wish } from '../data/wish';

const PENDING = 0;
const CLOSED = 4;

type MaybeWish = Wish | null | undefined;

export const answerTo = (wish: MaybeWish) => wish?.last_staff_message?.body;

/** Returns the state of a wish. A wish with an unknown status and no reply counts as "none". */
export function stateOf(wish: MaybeWish) {
  if (wish?.status === PENDING) return 'pending';
  return wish && (wish.status === CLOSED || answerTo(wish)) ? 'answered' : 'none';
}

const isGranted = (wish: MaybeWish) => Boolean(wish?.tag_list?.includes('granted'));

/** Returns what has changed about the wish since the last response. */
export function newsOf(before: MaybeWish, now: MaybeWish) {
  const isKnown = Boolean(before && now);
  const hasClosed = isKnown && before?.status !== now?.status && now?.status === CLOSED;
  return {
    isGranted: isGranted(now) && !isGranted(before),
    /** True if the wish was left unanswered: the staff have closed it without a reply. */
    isLeftOpen: hasClosed && !now?.last_staff_message,
    hasAnswer: isKnown && answerTo(before) !== answerTo(now),
  };
}
