/**
 * Scale and position of an image. x and y are the distance between its centre and the centre of the
 * screen.
 */
export type View = { scale: number; x: number; y: number };

export const WHOLE: View = { scale: 1, x: 0, y: 0 };
const MOST = 5;

interface Point {
  x: number;
  y: number;
}

const between = (least: number, value: number, most: number) => {
  'worklet';
  return Math.min(most, Math.max(least, value));
};

/**
 * Returns the view after the guest has zoomed or moved an image. The point of the image at `from`
 * moves to `to`, and the image always covers the screen. Both points are relative to the centre of
 * the screen.
 */
export function zoom(view: View, factor: number, from: Point, to: Point, screen: Point): View {
  'worklet';
  const scale = between(1, view.scale * factor, MOST);
  const grown = scale / view.scale;
  const spare = { x: (screen.x * (scale - 1)) / 2, y: (screen.y * (scale - 1)) / 2 };
  return {
    scale,
    x: between(-spare.x, to.x - (from.x - view.x) * grown, spare.x),
    y: between(-spare.y, to.y - (from.y - view.y) * grown, spare.y),
  };
}
