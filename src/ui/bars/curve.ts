/** Height of the bar and radius of its corners, in points. */
export const BODY_HEIGHT = 64;
export const CORNER = 14;

/**
 * Height and radius of the curve around the button of the digital key, in points. `BULGE_MIN_WIDTH`
 * is the smallest distance between the middle and the ends of the curve.
 */
const BULGE_HEIGHT = 13;
const BULGE_RADIUS = 40;
const BULGE_MIN_WIDTH = 24;

export function bulge(progress: number) {
  'worklet';
  const height = BULGE_HEIGHT * progress;
  const width = BULGE_RADIUS * Math.sin(Math.acos(1 - height / BULGE_RADIUS));
  return {
    height,
    width: Math.max(width || 0, BULGE_MIN_WIDTH),
    progress: Math.max(progress, 0.5),
  };
}

function exact(value: number) {
  'worklet';
  return value.toFixed(4);
}

/**
 * Returns the SVG path of the bar's top edge from left to right, including the curve in its middle.
 */
function topEdge(width: number, radius: number, bulgeH: number, bulgeW: number, progress: number) {
  'worklet';
  const middle = width / 2;
  const steepness = 20 * Math.max(progress, 0.3);
  const left = middle - bulgeW;
  const right = middle + bulgeW;
  const top = exact(-bulgeH);
  return [
    `a ${radius} ${radius} 0 0 1 ${radius} ${-radius}`,
    `L ${exact(left)} 0`,
    `L ${exact(left - 4 * progress)} 0`,
    `C ${exact(left + 6 * progress)} 0 ${exact(middle - steepness)} ${top} ${exact(middle)} ${top}`,
    `S ${exact(right - 6 * progress)} 0 ${exact(right + 4 * progress)} 0`,
    `L ${width - radius} 0`,
  ].join(' ');
}

/** Returns the SVG path of the whole bar. The bar's top edge is at y = 0. */
export function generate(
  width: number,
  height: number,
  borderRadius: number,
  bulgeH: number,
  bulgeW: number,
  progress: number,
) {
  'worklet';
  const r = borderRadius;
  const top = topEdge(width, r, bulgeH, bulgeW, progress);
  return `M 0 ${r} ${top} a ${r} ${r} 0 0 1 ${r} ${r} L ${width} ${height} L 0 ${height} Z`;
}

/** Returns the SVG path of a band along the bar's top edge. `offset` is the band's thickness. */
export function generateLine(
  width: number,
  borderRadius: number,
  bulgeH: number,
  bulgeW: number,
  progress: number,
  offset = 5,
) {
  'worklet';
  const r = borderRadius;
  const middle = width / 2;
  const steepness = 20 * Math.max(progress, 0.3);
  const left = middle - bulgeW;
  const right = middle + bulgeW;
  const top = exact(offset - bulgeH);
  return [
    `M -2 ${r}`,
    topEdge(width, r, bulgeH, bulgeW, progress),
    `a ${r} ${r} 0 0 1 ${r + 2} ${r}`,
    `a ${r} ${r} 0 0 0 ${-r} ${-r + offset}`,
    `L ${exact(right + 4)} ${offset}`,
    `L ${exact(right)} ${offset}`,
    `C ${exact(right - 12 * progress)} 0 ${exact(middle + steepness)} ${top} ${exact(middle)} ${top}`,
    `S ${exact(left + 6 * progress)} ${offset} ${exact(left - 4 * progress)} ${offset}`,
    `L ${r} ${offset}`,
    `a ${r} ${r} 0 0 0 ${-r - 2} ${r}`,
  ].join(' ');
}
