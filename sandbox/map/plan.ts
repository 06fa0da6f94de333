import type { Facility, Park } from '../samples/park.ts';
import { present } from '../samples/texts.ts';
import { type Origin, type Point, type Shape, toPlace } from './draw.ts';
import { drawings, metresWide } from './style.ts';

/**
 * Possible vertical distances between a label and its dot, in points. The first one with enough
 * free space is used.
 */
const NEAR = [10, -10, 19, -19, 28, -28];
const INK: Record<string, string> = { 'water-label': 'water-text' };
/** Size of a landscape page, in points. */
const PAGE = { width: 842, height: 595 };
/** Width of the area that the plan shows, in metres. `MIDDLE` is the centre of this area. */
const SPAN = 1000;
const MIDDLE: Point = [60, 110];

const scale = PAGE.width / SPAN;
const onPage = ([x, y]: Point) =>
  [(x - MIDDLE[0]) * scale + PAGE.width / 2, (y - MIDDLE[1]) * scale + PAGE.height / 2]
    .map(value => value.toFixed(1))
    .join(' ');
const ink = (color = '#000000') =>
  [1, 3, 5].map(at => (parseInt(color.slice(at, at + 2), 16) / 255).toFixed(2)).join(' ');

const isOnPage = ([x, y]: Point) =>
  Math.abs(x - MIDDLE[0]) < SPAN / 2 && Math.abs(y - MIDDLE[1]) < PAGE.height / scale / 2;

const colors: Record<string, string> = drawings.day ?? {};
const outline = (points: Point[]) =>
  points.map((point, index) => `${onPage(point)} ${index ? 'l' : 'm'}`).join(' ');

function draw({ kind, geometry, points, size = 6 }: Shape): string {
  const color = ink(colors[kind] ?? colors.road);
  if (geometry === 'Polygon') return `${color} rg ${outline(points)} h f`;
  if (geometry === 'LineString') {
    const width = (metresWide[kind] ?? 4) * scale;
    return `${color} RG ${width.toFixed(1)} w ${outline(points)} S`;
  }
  // Draws each dot as a line without length and with round ends, because PDF has no command for
  // dots.
  const dots = points.filter(isOnPage).map(at => `${onPage(at)} m ${onPage(at)} l`);
  return `${color} RG ${(size * scale).toFixed(1)} w ${dots.join(' ')} S`;
}

type Room = readonly [left: number, bottom: number, right: number, top: number];

/** Returns PDF commands for a text with a light outline. The font has only Latin characters. */
function write(text: string, [left, bottom]: Room, size: number, color = '#0B222E') {
  const words = text.replace(/[\\()]/g, '\\$&');
  const at = `${left.toFixed(1)} ${(bottom + size * 0.22).toFixed(1)} Td (${words}) Tj`;
  return [
    `BT /F ${size} Tf 1 Tr ${ink('#FFFFFF')} RG ${size / 4} w ${at} ET`,
    `BT /F ${size} Tf 0 Tr ${ink(color)} rg ${at} ET`,
  ].join('\n');
}

/** Returns a function that finds free space for a label, as near as possible to its coordinates. */
function rooms() {
  const taken: Room[] = [];
  return (text: string, place: string, size: number, lifts = [0]): Room => {
    const [x = 0, y = 0] = place.split(' ').map(Number);
    const width = text.length * size * 0.57;
    const around = lifts.flatMap(lift =>
      [0, -0.3, 0.3, -0.55, 0.55].map((aside): Room => {
        const [left, bottom] = [x + width * (aside - 0.5), y + lift - size / 2];
        return [left, bottom, left + width, bottom + size];
      }),
    );
    const isFree = ([left, bottom, right, top]: Room) =>
      left > 6 &&
      right < PAGE.width - 6 &&
      taken.every(each => left > each[2] || right < each[0] || bottom > each[3] || top < each[1]);
    const room = around.find(isFree) ?? [x - width / 2, y - size / 2, x + width / 2, y + size / 2];
    taken.push(room);
    return room;
  };
}

/** Returns the plan of a park as a PDF with one page. */
export function drawPlan(park: Park, origin: Origin, shapes: Shape[]): Buffer {
  const metre = toPlace(origin, [1000, 1000]);
  const placeOf = (lat: number, lon: number) =>
    onPage([
      ((lon - origin.longitude) / (metre.lon - origin.longitude)) * 1000,
      ((lat - origin.latitude) / (metre.lat - origin.latitude)) * 1000,
    ]);
  // Writes the plan in the park's own language, because all guests get the same printed plan.
  const [language = 'nl'] = park.appEnabledLanguages;
  const facilities = present(park.facilities, language, '') as (Facility & { name: string })[];
  const marked = facilities.flatMap(({ name, latitude, longitude }) =>
    latitude && longitude ? [{ name, place: placeOf(latitude, longitude) }] : [],
  );
  const find = rooms();
  // Reserves space for the dots of the facilities first, so that no label covers them. A dot needs
  // as much space as the label "o".
  for (const { place } of marked) find('o', place, 5);
  const title = find(park.name, `${44 + park.name.length * 6.3} ${PAGE.height - 42}`, 22);
  const content = [
    `${ink(colors.land)} rg 0 0 ${PAGE.width} ${PAGE.height} re f 1 J 1 j`,
    ...shapes.filter(({ name, points }) => !name && points.some(isOnPage)).map(draw),
    ...park.units.map(({ houseNumber, lat, lon }) =>
      write(houseNumber, find(houseNumber, placeOf(lat, lon), 6), 6),
    ),
    `${ink('#D8571F')} RG 5 w ${marked.map(({ place }) => `${place} m ${place} l`).join(' ')} S`,
    ...marked.map(({ name, place }) => write(name, find(name, place, 9, NEAR), 9)),
    ...shapes.flatMap(({ kind, name, points: [at] }) =>
      name && at && isOnPage(at)
        ? [write(name, find(name, onPage(at), 8, [0, ...NEAR]), 8, colors[INK[kind] ?? 'text'])]
        : [],
    ),
    `1 1 1 rg 24 ${PAGE.height - 62} ${40 + park.name.length * 12.6} 40 re f`,
    write(park.name, title, 22),
  ].join('\n');

  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${PAGE.width} ${PAGE.height}] /Contents 4 0 R /Resources << /Font << /F 5 0 R >> >> >>`,
    `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica-Bold /Encoding /WinAnsiEncoding >>',
  ];
  let file = '%PDF-1.4\n';
  const places = objects.map((object, index) => {
    const place = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  const table = file.length;
  file += `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${places.join('')}`;
  file += `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${table}\n%%EOF\n`;
  return Buffer.from(file, 'latin1');
}
