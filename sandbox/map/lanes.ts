import type { Unit } from '../samples/park.ts';
import { box, house, type Origin, type Point, type Shape, toPlace, way } from './draw.ts';

/**
 * Accommodations or pitches on both sides of a lane. Their numbers begin with `first` at the start
 * of the lane.
 */
export interface Lane {
  first: number;
  count: number;
  start: Point;
  /** Direction of the lane in degrees, anticlockwise from east. */
  heading: number;
  kind: Unit['unitTypeIndicator'];
  /**
   * Distance between neighbours on the same side, in metres. `across` is the distance between the
   * two sides of the lane.
   */
  spacing?: number;
  across?: number;
}

function placesOf({ count, start, heading, spacing = 20.5, across = 22.3 }: Lane): Point[] {
  const [cos, sin] = [Math.cos((heading * Math.PI) / 180), Math.sin((heading * Math.PI) / 180)];
  return Array.from({ length: count }, (_, index): Point => {
    const [along, side] = [index * spacing, (index % 2) * across];
    return [start[0] + along * cos - side * sin, start[1] + along * sin + side * cos];
  });
}

export const unitsOn = (origin: Origin, lanes: Lane[]): Unit[] =>
  lanes.flatMap(lane =>
    placesOf(lane).map((place, index) => ({
      houseNumber: String(lane.first + index),
      ...toPlace(origin, place),
      unitTypeIndicator: lane.kind,
      lockType: lane.kind === 'BUNGALOW' ? 'SaltoNeo' : null,
    })),
  );

export function drawLanes(lanes: Lane[]): Shape[] {
  return lanes.flatMap(lane => {
    const { heading, across = 22.3, spacing = 20.5, count, start } = lane;
    const angle = (heading * Math.PI) / 180;
    const along = (metres: number): Point => [
      start[0] + metres * Math.cos(angle) - (across / 2) * Math.sin(angle),
      start[1] + metres * Math.sin(angle) + (across / 2) * Math.cos(angle),
    ];
    const places = placesOf(lane);
    return [
      ...places.map(place => box('lawn', place, spacing + 2, 17, heading)),
      way('lane', along(-14), along((count * spacing) / 2), along((count - 0.4) * spacing)),
      ...places.flatMap((place, index) =>
        lane.kind === 'BUNGALOW'
          ? house(place, 13, 9, heading + (index % 3) * 4 - 4)
          : [{ kind: 'pitch', geometry: 'Point' as const, points: [place], size: 9 }],
      ),
    ];
  });
}
