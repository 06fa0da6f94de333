import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { feature } from 'topojson-client';
import type { GeometryCollection, Topology } from 'topojson-specification';

const atlas = join(import.meta.dirname, '../../node_modules/world-atlas/countries-50m.json');

/** Area of the map that shows all parks: its west, south, east and north limits, in degrees. */
const EUROPE = [-25, 34, 42, 72] as const;

/**
 * Cuts an outline along a meridian (`axis` 0) or a parallel (`axis` 1). Returns the part to the
 * east or north of this line (`side` 1), or the part to the west or south (`side` -1).
 */
function cut(ring: number[][], axis: 0 | 1, limit: number, side: 1 | -1) {
  const isIn = (at: number[]) => ((at[axis] ?? 0) - limit) * side >= 0;
  return ring.flatMap((at, index) => {
    const before = ring.at(index - 1) ?? at;
    if (isIn(at) === isIn(before)) return isIn(at) ? [at] : [];
    const share = (limit - (before[axis] ?? 0)) / ((at[axis] ?? 0) - (before[axis] ?? 0));
    const edge = before.map((value, each) => value + ((at[each] ?? 0) - value) * share);
    return isIn(at) ? [edge, at] : [edge];
  });
}

/** Returns the shapes of the European countries, from a public map of the world. */
export function drawLand() {
  const world: Topology<{ countries: GeometryCollection }> = JSON.parse(
    readFileSync(atlas, 'utf8'),
  );
  const [west, south, east, north] = EUROPE;
  const trim = (ring: number[][]) => {
    const sides = cut(cut(ring, 0, west, 1), 0, east, -1);
    const open = cut(cut(sides, 1, south, 1), 1, north, -1);
    return [...open, ...open.slice(0, 1)].map(at => at.map(value => Number(value.toFixed(3))));
  };
  const { features } = feature(world, world.objects.countries);
  return features.flatMap(({ geometry }) => {
    if (geometry.type !== 'Polygon' && geometry.type !== 'MultiPolygon') return [];
    const parts = geometry.type === 'Polygon' ? [geometry.coordinates] : geometry.coordinates;
    const coordinates = parts
      // Leaves out outlines that cross the date line, because they would cover the whole map.
      .filter(([outline = []]) => {
        const longitudes = outline.map(([x = 0]) => x);
        return Math.max(...longitudes) - Math.min(...longitudes) < 180;
      })
      .map(rings => rings.map(trim).filter(ring => ring.length > 3))
      .filter(rings => rings.length > 0);
    if (coordinates.length === 0) return [];
    return [{ type: 'Feature', properties: {}, geometry: { type: 'MultiPolygon', coordinates } }];
  });
}

const names: Record<string, [name: string, longitude: number, latitude: number][]> = {
  country: [
    ['Nederland', 6.2, 52.62],
    ['Deutschland', 10.2, 51.1],
    ['Danmark', 9.2, 55.9],
    ['United Kingdom', -1.6, 53.2],
    ['België', 4.6, 50.65],
    ['France', 2.6, 47.2],
    ['Polska', 19.2, 52.2],
    ['Norge', 8.6, 60.8],
    ['Sverige', 14.6, 59.6],
    ['Österreich', 14.2, 47.5],
    ['Schweiz', 8.1, 46.8],
    ['Ireland', -8, 53.2],
  ],
  town: [
    ['Amsterdam', 4.9, 52.37],
    ['Utrecht', 5.12, 52.09],
    ['Arnhem', 5.9, 51.98],
    ['Groningen', 6.57, 53.22],
    ['Middelburg', 3.61, 51.5],
    ['Hamburg', 10, 53.55],
    ['Lübeck', 10.69, 53.87],
    ['Kiel', 10.13, 54.32],
    ['Berlin', 13.4, 52.52],
    ['Köln', 6.96, 50.94],
    ['København', 12.57, 55.68],
    ['Edinburgh', -3.19, 55.95],
    ['Glasgow', -4.25, 55.86],
    ['London', -0.13, 51.51],
    ['Bruxelles', 4.35, 50.85],
    ['Paris', 2.35, 48.86],
  ],
};

export const drawNames = () =>
  Object.entries(names).flatMap(([kind, places]) =>
    places.map(([name, ...coordinates]) => ({
      type: 'Feature',
      properties: { kind, name },
      geometry: { type: 'Point', coordinates },
    })),
  );
