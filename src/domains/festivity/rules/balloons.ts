import { randomFloatBetween } from '@/core/random';

export const BALLOON_AMOUNT = 16;
/** Size of a balloon without its string, in points. */
export const BALLOON_WIDTH = 80;
export const BALLOON_HEIGHT = 100;

/** Pairs of colours. The first colour is in a balloon’s centre, the second one at its edge. */
const colorPairs = [
  ['#BFDC41', '#90CA4C'],
  ['#66CEF5', '#008BB2'],
  ['#FFDD62', '#FFA51F'],
  ['#F7931D', '#F74923'],
] as const;
export type ColorPair = (typeof colorPairs)[number];

const SIDE = Math.sqrt(BALLOON_AMOUNT);
/** Largest random deviation from a balloon's position, in points. */
const DISORDER = 15;

interface Screen {
  width: number;
  height: number;
  /** Height of the status bar, in points. */
  top: number;
}

/** Returns sixteen balloons with random colours and small deviations from their positions. */
export function createBalloons() {
  const disorder = () => randomFloatBetween(-DISORDER, DISORDER);
  return Array.from({ length: BALLOON_AMOUNT }, (_, index) => ({
    index,
    aside: disorder(),
    below: disorder(),
    colors: colorPairs[Math.floor(Math.random() * colorPairs.length)] ?? colorPairs[0],
  }));
}
type Balloon = ReturnType<typeof createBalloons>[number];

/**
 * Returns the final position of a balloon's top left corner. The balloons form a slightly irregular
 * grid.
 */
export function placeBalloon({ index, aside, below }: Balloon, { width, height, top }: Screen) {
  const across = width / SIDE;
  const down = (height - BALLOON_HEIGHT - top) / SIDE;
  return {
    x: across * ((index % SIDE) + 0.5) - BALLOON_WIDTH / 2 + aside,
    y: top + down * (Math.floor(index / SIDE) + 0.5) + below,
  };
}
