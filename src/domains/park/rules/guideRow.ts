import type { ServerGuide } from '../data/guides';
import type { ReadGuide } from '../data/readGuides';
import { checkIfGuideIsRead } from './guides';

/** One slide in the row of all slides, by the positions of its guide and within it. */
export interface Place {
  guide: number;
  slide: number;
  /** How many slides the guide has. */
  count: number;
}

/** The slides of all guides one after the other. A guide without any still takes a page. */
export const getRow = (guides: readonly ServerGuide[]): Place[] =>
  guides.flatMap(({ slides }, guide) => {
    const count = slides?.length || 1;
    return Array.from({ length: count }, (_, slide) => ({ guide, slide, count }));
  });

/**
 * What the guest pages through from the pressed guide on: after an unread one come the unread ones,
 * after a read one all.
 */
export function getGuidesFrom(
  id: string,
  bookingReference: string | undefined,
  guides: readonly ServerGuide[],
  readGuides: ReadGuide[],
) {
  const isPressed = (guide: ServerGuide) =>
    guide.id === id && (!bookingReference || guide.bookingReference === bookingReference);
  const isRead = (guide: ServerGuide) => checkIfGuideIsRead(guide, readGuides);
  const start = guides.findIndex(isPressed);
  const pressed = guides[start];
  if (!pressed) return [];
  const following = guides.slice(start);
  return isRead(pressed) ? following : following.filter(guide => !isRead(guide));
}

/** How far a swipe that begins at a slide may go: one on, or one back within the guide. */
export function reachOf(row: readonly Place[], start: number) {
  'worklet';
  const isFirst = (row[start]?.slide ?? 0) === 0;
  return { low: isFirst ? start : start - 1, high: Math.min(start + 1, row.length - 1) };
}

/** Where a released swipe comes to rest. Velocity in slides a second. */
export function restOf(at: number, velocity: number, { low, high }: { low: number; high: number }) {
  'worklet';
  return Math.min(high, Math.max(low, Math.round(at + 0.2 * velocity)));
}

/**
 * How far a guide has turned out of sight: 0 while one of its slides shows, 1 before and -1 after.
 * `first` is the row's position of its first slide.
 */
export function turnOf(at: number, first: number, count: number) {
  'worklet';
  const before = Math.max(0, first - at);
  const after = Math.max(0, at - (first + count - 1));
  return Math.min(1, before) - Math.min(1, after);
}

/** How far before the cube the guest's eye is, in widths of the screen. */
export const EYE = 2;

/**
 * How a face of the cube stands that has turned so far out of sight. Seen from right before it, the edge
 * that it shares with its neighbour is as high as the screen, and both of them have it in the same place.
 */
export function placeFace(turn: number) {
  'worklet';
  const angle = (turn * Math.PI) / 2;
  return {
    angle,
    scale: EYE / (EYE + Math.abs(Math.sin(angle)) / 2),
    /** Of its middle, in widths of the screen. */
    x: turn - (Math.sign(turn) * (1 - Math.cos(angle))) / 2,
  };
}
