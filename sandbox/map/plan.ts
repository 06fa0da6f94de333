import type { Facility, Park } from '../samples/park.ts';
import { present } from '../samples/texts.ts';
import { type Origin, type Point, type Shape, toPlace } from './draw.ts';
import { drawings, metresWide } from './style.ts';

/** Points of a sheet that lies across. */
const PAGE = { width: 842, height: 595 };
/** Metres from its left to its right edge, and where its middle lies. */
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
  // A dot is a line without length, with round ends.
  const dots = points.filter(isOnPage).map(at => `${onPage(at)} m ${onPage(at)} l`);
  return `${color} RG ${(size * scale).toFixed(1)} w ${dots.join(' ')} S`;
}

/** In the page's own letters; those outside of them are rare here. */
function write(text: string, at: string, size: number, color: string) {
  const [x = 0, y = 0] = at.split(' ').map(Number);
  const left = x - (text.length * size * 0.56) / 2;
  const words = text.replace(/[\\()]/g, '\\$&');
  return `BT /F ${size} Tf ${ink(color)} rg ${left.toFixed(1)} ${(y - size / 3).toFixed(1)} Td (${words}) Tj ET`;
}

/** The drawn plan of a park, on one sheet. */
export function drawPlan(park: Park, origin: Origin, shapes: Shape[]): Buffer {
  const metre = toPlace(origin, [1000, 1000]);
  const placeOf = (lat: number, lon: number) =>
    onPage([
      ((lon - origin.longitude) / (metre.lon - origin.longitude)) * 1000,
      ((lat - origin.latitude) / (metre.lat - origin.latitude)) * 1000,
    ]);
  const facilities = present(park.facilities, 'nl', '') as (Facility & { name: string })[];
  const content = [
    `${ink(colors.land)} rg 0 0 ${PAGE.width} ${PAGE.height} re f 1 J 1 j`,
    ...shapes.filter(({ name, points }) => !name && points.some(isOnPage)).map(draw),
    ...park.units.map(({ houseNumber, lat, lon }) =>
      write(houseNumber, placeOf(lat, lon), 6, '#0B222E'),
    ),
    ...facilities.flatMap(({ name, latitude, longitude, categories }) =>
      latitude && longitude && categories.includes('map')
        ? [write(name, placeOf(latitude + 0.00016, longitude), 9, '#0B222E')]
        : [],
    ),
    `1 1 1 rg 24 ${PAGE.height - 62} ${40 + park.name.length * 13} 40 re f`,
    write(park.name, `${44 + park.name.length * 6.5} ${PAGE.height - 42}`, 22, '#0B222E'),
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
