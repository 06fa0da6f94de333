/**
 * Position on the map of a park: the distances from its reception to the east and to the north, in
 * metres.
 */
export type Point = readonly [x: number, y: number];

export interface Shape {
  kind: string;
  geometry: 'Polygon' | 'LineString' | 'Point' | 'MultiPoint';
  points: Point[];
  /** Diameter of a tree, in metres. */
  size?: number;
  /** Text that the map shows at the shape. */
  name?: string;
}

export interface Origin {
  latitude: number;
  longitude: number;
}

const METRES = 111_320;

export const toPlace = ({ latitude, longitude }: Origin, [x, y]: Point) => ({
  lat: Number((latitude + y / METRES).toFixed(6)),
  lon: Number((longitude + x / (METRES * Math.cos((latitude * Math.PI) / 180))).toFixed(6)),
});

/**
 * Returns a function that generates random numbers. Equal seeds give equal numbers, so that the map
 * looks the same after every start.
 */
function dice(seed: number) {
  let state = seed;
  return () => {
    state = (state * 1_103_515_245 + 12_345) % 2_147_483_648;
    return state / 2_147_483_648;
  };
}

export const area = (kind: string, ...points: Point[]): Shape => ({
  kind,
  geometry: 'Polygon',
  points,
});

/** Returns an irregular oval, for example for a wood, a field or a lake. */
export function blob(kind: string, [x, y]: Point, width: number, height: number, seed = 1): Shape {
  const roll = dice(seed);
  const waves = [2, 3, 5].map(count => ({
    count,
    depth: (0.06 + roll() * 0.07) / Math.sqrt(count / 2),
    start: roll() * 7,
  }));
  const points = Array.from({ length: 72 }, (_, index): Point => {
    const angle = (index / 72) * 2 * Math.PI;
    const reach = waves.reduce(
      (sum, { count, depth, start }) => sum + depth * Math.sin(count * angle + start),
      1,
    );
    return [x + (width / 2) * reach * Math.cos(angle), y + (height / 2) * reach * Math.sin(angle)];
  });
  return area(kind, ...points);
}

/** Returns a smooth line through the points. */
export function way(kind: string, ...through: Point[]): Shape {
  const at = (index: number) =>
    through[Math.min(through.length - 1, Math.max(0, index))] ?? ([0, 0] as const);
  const points = through.slice(1).flatMap((_, index) => {
    const [a, b, c, d] = [at(index - 1), at(index), at(index + 1), at(index + 2)];
    const steps = Math.ceil(Math.hypot(c[0] - b[0], c[1] - b[1]) / 6);
    return Array.from({ length: steps }, (_, step): Point => {
      const t = step / steps;
      const between = (axis: 0 | 1) =>
        0.5 *
        (2 * b[axis] +
          (c[axis] - a[axis]) * t +
          (2 * a[axis] - 5 * b[axis] + 4 * c[axis] - d[axis]) * t ** 2 +
          (3 * b[axis] - a[axis] - 3 * c[axis] + d[axis]) * t ** 3);
      return [between(0), between(1)];
    });
  });
  return { kind, geometry: 'LineString', points: [...points, at(through.length - 1)] };
}

export const label = (name: string, at: Point, kind = 'label'): Shape => ({
  kind,
  geometry: 'Point',
  points: [at],
  name,
});

/**
 * Returns a rectangle. The point is its centre, `width` and `depth` are in metres, and `turn` is
 * the angle in degrees, anticlockwise.
 */
export function box(kind: string, [x, y]: Point, width: number, depth: number, turn = 0): Shape {
  const [cos, sin] = [Math.cos((turn * Math.PI) / 180), Math.sin((turn * Math.PI) / 180)];
  const corner = (east: number, north: number): Point => [
    x + east * cos - north * sin,
    y + east * sin + north * cos,
  ];
  const [w, d] = [width / 2, depth / 2];
  return area(kind, corner(-w, -d), corner(w, -d), corner(w, d), corner(-w, d));
}

/** Returns the shapes of a house: a shadow, and a roof with a light and a dark side. */
export function house(at: Point, width = 12, depth = 8.5, turn = 0): Shape[] {
  const angle = (turn * Math.PI) / 180;
  const half = (side: number): Point => [
    at[0] - (Math.sin(angle) * side * depth) / 4,
    at[1] + (Math.cos(angle) * side * depth) / 4,
  ];
  return [
    box('shadow', [at[0] + 1.6, at[1] - 1.8], width, depth, turn),
    box('roof', half(1), width, depth / 2, turn),
    box('roof-shaded', half(-1), width, depth / 2, turn),
  ];
}

export const isInside = ([x, y]: Point, { points }: Shape) =>
  points.reduce((inside, [x1, y1], index) => {
    const [x2, y2] = points[(index + 1) % points.length] ?? [0, 0];
    const crosses = y1 > y !== y2 > y && x < ((x2 - x1) * (y - y1)) / (y2 - y1) + x1;
    return crosses ? !inside : inside;
  }, false);

/** Diameters of trees, in metres. */
const SMALL_TREES = [5, 6.5, 8, 10];
const LARGE_TREES = [8, 10, 12, 14];

/**
 * Returns trees in groups of five, for all areas of one kind. Leaves out places that are taken, for
 * example by a road. `spacing` is the distance between the groups, in metres.
 */
export function trees(shapes: Shape[], kind: string, spacing: number, seed: number): Shape[] {
  const roll = dice(seed);
  const around = (middle: number) => middle + (roll() - 0.5) * spacing;
  const grounds = shapes.filter(shape => shape.kind === kind);
  const taken = shapes.filter(shape =>
    /water|pool|sand|parking|court|garden|deck|roof/.test(shape.kind),
  );
  const cell = (x: number, y: number) => `${Math.round(x / 6)} ${Math.round(y / 6)}`;
  const near = new Set(
    shapes
      .filter(shape => /roof|road|path|lane/.test(shape.kind))
      .flatMap(({ points }) => points)
      .flatMap(([x, y]) => [-6, 0, 6].flatMap(dx => [-6, 0, 6].map(dy => cell(x + dx, y + dy)))),
  );
  const isFree = (at: Point, ground: Shape) =>
    !near.has(cell(...at)) && isInside(at, ground) && !taken.some(shape => isInside(at, shape));

  const sizes = kind === 'wood' ? LARGE_TREES : SMALL_TREES;
  return grounds.flatMap(ground => {
    const [xs, ys] = [ground.points.map(([x]) => x), ground.points.map(([, y]) => y)];
    const [west, south] = [Math.min(...xs), Math.min(...ys)];
    const [width, height] = [Math.max(...xs) - west, Math.max(...ys) - south];
    const groups = Array.from({ length: Math.round((width * height) / spacing ** 2) }, () => {
      const [x, y] = [west + roll() * width, south + roll() * height];
      return Array.from({ length: 5 }, (): Point => [around(x), around(y)]);
    });
    const places = groups.flat().filter(at => isFree(at, ground));
    return sizes.map(
      (size, index): Shape => ({
        kind: 'tree',
        geometry: 'MultiPoint',
        points: places.filter((_, place) => place % sizes.length === index),
        size,
      }),
    );
  });
}

export function toGeoJson(origin: Origin, shapes: Shape[]) {
  return shapes.map(({ kind, geometry, points, size, name }) => {
    const line = points.map(point => {
      const { lat, lon } = toPlace(origin, point);
      return [lon, lat];
    });
    const coordinates = {
      Polygon: () => [[...line, line[0]]],
      LineString: () => line,
      Point: () => line[0],
      MultiPoint: () => line,
    }[geometry]();
    return {
      type: 'Feature',
      properties: { kind, size, name },
      geometry: { type: geometry, coordinates },
    };
  });
}
