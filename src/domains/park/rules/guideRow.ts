import type { ServerGuide } from '../data/guides';
import type { ReadGuide } from '../data/readGuides';
import { checkIfGuideIsRead } from './guides';

/** Position of a slide: the index of its guide, and its index within the guide. */
export interface Place {
  guide: number;
  slide: number;
  /** Number of slides in the guide. */
  count: number;
}

/** Returns the slides of all guides as one row. A guide without slides gets one empty position. */
export const getRow = (guides: readonly ServerGuide[]): Place[] =>
  guides.flatMap(({ slides }, guide) => {
    const count = slides?.length || 1;
    return Array.from({ length: count }, (_, slide) => ({ guide, slide, count }));
  });

/**
 * Returns the guides that the guest can swipe through after pressing one of them. If the pressed
 * guide is unread, the guides that were read are left out.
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

/**
 * Returns the lowest and highest position that a swipe from a slide can reach. A swipe can open the
 * next guide, but not the previous one.
 */
export function reachOf(row: readonly Place[], start: number) {
  'worklet';
  const isFirst = (row[start]?.slide ?? 0) === 0;
  return { low: isFirst ? start : start - 1, high: Math.min(start + 1, row.length - 1) };
}

/** Returns the position at which a swipe ends. `velocity` is in slides per second. */
export function restOf(at: number, velocity: number, { low, high }: { low: number; high: number }) {
  'worklet';
  return Math.min(high, Math.max(low, Math.round(at + 0.2 * velocity)));
}

/**
 * Returns how far a guide is turned: 0 while it is open, 1 (a quarter turn) while an earlier guide
 * is open, and -1 while a later guide is open. During a swipe, the result is between these values.
 * `at` is the position in the row of all slides.
 */
export function turnOf(at: number, first: number, count: number) {
  'worklet';
  const before = Math.max(0, first - at);
  const after = Math.max(0, at - (first + count - 1));
  return Math.min(1, before) - Math.min(1, after);
}

/**
 * Distance between the viewer's eye and the guides, in screen widths. The guides rotate like the
 * sides of a cube when the guest swipes from one guide to another.
 */
export const EYE = 2;

/**
 * Returns the angle, size and position that make a guide look like a side of a cube. `turn` is the
 * result of `turnOf`. A rotating guide gets smaller, because the edge nearer to the viewer would
 * otherwise be taller than the screen.
 */
export function placeFace(turn: number) {
  'worklet';
  const angle = (turn * Math.PI) / 2;
  return {
    angle,
    scale: EYE / (EYE + Math.abs(Math.sin(angle)) / 2),
    /** Distance from the screen's centre to the guide's centre, in screen widths. */
    x: turn - (Math.sign(turn) * (1 - Math.cos(angle))) / 2,
  };
}
