/** Width of a flag, gap between two flags, and height of a flag, in points. */
const BASE = 18;
const GAP = 5;
const FLAG_HEIGHT = 21;
const SAMPLES = 200;

interface Point {
  x: number;
  y: number;
}
type Curve = [start: Point, bend: Point, end: Point];

export interface Garland {
  width: number;
  height: number;
  /** True if the garland's lower end is on the right. */
  right: boolean;
  colors: string[];
}

/** Returns the curve of the garland's line, with space for the flags below it. */
function curveOf({ width, height, right }: Omit<Garland, 'colors'>): Curve {
  const room = height - FLAG_HEIGHT;
  const [high, low] = [{ y: 0 }, { y: 0.38 * room }];
  const bend = { x: (right ? 0.6 : 0.4) * width, y: 0.9 * room };
  return [{ x: 0, ...(right ? high : low) }, bend, { x: width, ...(right ? low : high) }];
}

/** Returns points on the curve with their distance from its start. */
function measure([start, bend, end]: Curve) {
  let length = 0;
  let last = start;
  return Array.from({ length: SAMPLES }, (_, index) => {
    const t = index / (SAMPLES - 1);
    const at = (axis: 'x' | 'y') =>
      (1 - t) ** 2 * start[axis] + 2 * t * (1 - t) * bend[axis] + t ** 2 * end[axis];
    const point = { x: at('x'), y: at('y') };
    length += Math.hypot(point.x - last.x, point.y - last.y);
    last = point;
    return { ...point, length };
  });
}

/**
 * Returns random colours for the flags. Neighbouring flags have different colours. If there are
 * more than three colours, three flags in a row all differ.
 */
function chooseColors(colors: string[], count: number) {
  const chosen: string[] = [];
  const differing = new Set(colors).size;
  for (let i = 0; i < count; i++) {
    const taken = chosen.slice(colors.length > 3 ? -2 : -1);
    let color: string | undefined;
    do color = colors[Math.random() < 0.1 ? 0 : Math.floor(Math.random() * colors.length)];
    while (color && differing > taken.length && taken.includes(color));
    if (color) chosen.push(color);
  }
  return chosen;
}

/**
 * Returns the curve of the cord that carries the flags, and the corners and colours of the flags.
 * The row of flags is centred on the cord.
 */
export function hangFlags({ colors, ...garland }: Garland) {
  const curve = curveOf(garland);
  const points = measure(curve);
  const length = points.at(-1)?.length ?? 0;
  const count = Math.max(0, Math.floor((length - GAP) / (BASE + GAP)));
  const first = (length - (GAP + count * (BASE + GAP))) / 2 + GAP;
  const after = (way: number) => points.find(point => point.length >= way) ?? points[SAMPLES - 1];

  const flags = chooseColors(colors, count).flatMap((color, index) => {
    const way = first + index * (BASE + GAP);
    const [from, to] = [after(way), after(way + BASE)];
    if (!from || !to) return [];
    const [x, y] = [to.x - from.x, to.y - from.y];
    const hang = FLAG_HEIGHT / Math.hypot(x, y);
    const tip = { x: (from.x + to.x) / 2 - y * hang, y: (from.y + to.y) / 2 + x * hang };
    return [{ color, corners: [from, to, tip] }];
  });
  const [start, bend, end] = curve.map(({ x, y }) => `${x},${y}`);
  return { line: `M${start}Q${bend},${end}`, flags };
}
