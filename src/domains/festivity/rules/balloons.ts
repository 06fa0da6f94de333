import { randomFloatBetween } from '@/core/random';

export const BALLOON_AMOUNT = 16;
/** Points. The string hangs below. */
export const BALLOON_WIDTH = 80;
export const BALLOON_HEIGHT = 100;

/** From the middle of a balloon to its edge. */
const colorPairs = [
  ['#BFDC41', '#90CA4C'],
  ['#66CEF5', '#008BB2'],
  ['#FFDD62', '#FFA51F'],
  ['#F7931D', '#F74923'],
] as const;
export type ColorPair = (typeof colorPairs)[number];

const SIDE = Math.sqrt(BALLOON_AMOUNT);
/** Points that each may stand away from its place. */
const DISORDER = 15;

interface Screen {
  width: number;
  height: number;
  /** What the status bar takes. */
  top: number;
}

/** All that chance decides about the balloons, once. */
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

/** Where a balloon's top left corner comes to rest: in a square of places, none of them quite exact. */
export function placeBalloon({ index, aside, below }: Balloon, { width, height, top }: Screen) {
  const across = width / SIDE;
  const down = (height - BALLOON_HEIGHT - top) / SIDE;
  return {
    x: across * ((index % SIDE) + 0.5) - BALLOON_WIDTH / 2 + aside,
    y: top + down * (Math.floor(index / SIDE) + 0.5) + below,
  };
}
