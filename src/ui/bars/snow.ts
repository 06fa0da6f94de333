type Point = [x: number, y: number];

/** Number of straight lines that replace each curve of a path. */
const STEPS = 8;

/**
 * Converts an SVG path to points. Supports only the commands M, L, C, S and a, and only arcs that
 * are a quarter of a circle.
 */
function flatten(path: string): Point[] {
  'worklet';
  const points: Point[] = [];
  let [x, y] = [0, 0];
  let [mirrorX, mirrorY] = [0, 0];
  for (const [, command, list = ''] of path.matchAll(/([MLCSa])([^MLCSaZ]*)/g)) {
    const n = list.trim().split(' ').map(Number) as [number, number, number, number, ...number[]];
    let [x1, y1, x2, y2, endX, endY] = n;
    if (command === 'M' || command === 'L') {
      [x, y] = n;
      points.push([x, y]);
      continue;
    }
    if (command === 'S') [x1, y1, x2, y2, endX, endY] = [mirrorX, mirrorY, ...n];
    if (command === 'a') {
      endX = x + (n[5] ?? 0);
      endY = y + (n[6] ?? 0);
      // Replaces a rounded corner with a Bézier curve. If the path goes up (`endY < y`), the curve
      // starts vertically. Otherwise, it starts horizontally.
      [x1, y1] = endY < y ? [x, (y + endY) / 2] : [(x + endX) / 2, y];
      [x2, y2] = endY < y ? [(x + endX) / 2, endY] : [endX, (y + endY) / 2];
    }
    endX ??= x;
    endY ??= y;
    for (let step = 1; step <= STEPS; step++) {
      const t = step / STEPS;
      const u = 1 - t;
      const [a, b, c, d] = [u * u * u, 3 * u * u * t, 3 * u * t * t, t * t * t];
      points.push([a * x + b * x1 + c * x2 + d * endX, a * y + b * y1 + c * y2 + d * endY]);
    }
    [mirrorX, mirrorY] = [2 * endX - x2, 2 * endY - y2];
    [x, y] = [endX, endY];
  }
  return points;
}

/**
 * Returns points along the line, at a distance of `segment` from each other. Each point is moved
 * sideways at random, by up to `deviation`.
 */
function scatter(points: Point[], segment: number, deviation: number): Point[] {
  'worklet';
  const scattered: Point[] = [];
  // The same seed gives the same random points in every frame, so that the snow doesn't flicker
  // while the bar is animated.
  let seed = 1;
  let ahead = 0;
  points.forEach(([x, y], index) => {
    const [fromX, fromY] = points[index - 1] ?? [x, y];
    const length = Math.hypot(x - fromX, y - fromY);
    for (; length > 0 && ahead <= length; ahead += segment) {
      seed = (seed * 48271) % 2147483647;
      const push = (seed / 1073741823.5 - 1) * deviation;
      const [alongX, alongY] = [(x - fromX) / length, (y - fromY) / length];
      scattered.push([
        fromX + alongX * ahead - alongY * push,
        fromY + alongY * ahead + alongX * push,
      ]);
    }
    ahead -= length;
  });
  return scattered;
}

/** Returns an SVG path through the points, with rounded corners. */
function soften(points: Point[], radius: number) {
  'worklet';
  const towards = ([x, y]: Point, [toX, toY]: Point) => {
    const share = Math.min(0.5, radius / (Math.hypot(toX - x, toY - y) || 1));
    return `${(x + (toX - x) * share).toFixed(1)} ${(y + (toY - y) * share).toFixed(1)}`;
  };
  return points
    .map((point, index) => {
      const [before, after] = [points[index - 1], points[index + 1]];
      const corner = `${point[0].toFixed(1)} ${point[1].toFixed(1)}`;
      if (!before) return `M ${corner}`;
      if (!after) return `L ${corner}`;
      return `L ${towards(point, before)} Q ${corner} ${towards(point, after)}`;
    })
    .join(' ');
}

/**
 * Returns a copy of the SVG path with an uneven edge, like snow. The edge bends every `segment`
 * units, and each bend is moved sideways by up to `deviation` units. `corner` is the radius of the
 * bends.
 */
export function snowy(path: string, corner: number, segment: number, deviation: number) {
  'worklet';
  return soften(scatter(flatten(path), segment, deviation), corner);
}
