/** Colours of one map style, by the kind of area or line. */
type Colors = Record<keyof typeof day, string>;

/**
 * The keys of this object define `Colors`, so a kind added here must also get a colour in the
 * other styles before the code compiles. Keep the form of six hexadecimal digits: `ink` in the
 * plan reads them in pairs, and turns the land colour #F1EFE2 into `0.95 0.94 0.89`.
 */
const day = {
  sea: '#B9DDE9',
  land: '#F1EFE2',
  border: '#FFFFFF',
  field: '#EFEBCB',
  heath: '#DED0DF',
  wood: '#C5DCAF',
  park: '#DDEBC6',
  meadow: '#E8F2CF',
  lawn: '#D3E7B6',
  garden: '#BCD79A',
  shore: '#EFE3C2',
  water: '#9CD3E4',
  pool: '#5EC6DE',
  sand: '#F3E2B3',
  deck: '#EADFCB',
  court: '#E5B08F',
  parking: '#E3E2DD',
  road: '#FFFFFF',
  casing: '#D8D3BF',
  path: '#FBF6E6',
  roof: '#E99A63',
  'roof-shaded': '#CC7C48',
  shadow: '#7F9668',
  pitch: '#CFE3AF',
  tree: '#8FBE73',
  'tree-lit': '#A9D189',
  text: '#485962',
  halo: '#FFFFFF',
  'water-text': '#2F7F99',
};

/**
 * Text is light here and its halo dark, the reverse of the day style, so that names stay legible
 * on dark ground.
 */
const night: Colors = {
  sea: '#182B38',
  land: '#26302F',
  border: '#40504F',
  field: '#2D3530',
  heath: '#35313E',
  wood: '#22382F',
  park: '#2B3F33',
  meadow: '#304638',
  lawn: '#33493A',
  garden: '#3B533C',
  shore: '#3F4238',
  water: '#1C4A5E',
  pool: '#2C8CA8',
  sand: '#57513D',
  deck: '#4A4740',
  court: '#6B4A3C',
  parking: '#3B4242',
  road: '#4F5B5C',
  casing: '#1D2625',
  path: '#59604F',
  // At night, the light roofs make the houses look as if their windows were lit.
  roof: '#F0B665',
  'roof-shaded': '#A86F3C',
  shadow: '#141D1A',
  pitch: '#3C5341',
  tree: '#2F5140',
  'tree-lit': '#3A6049',
  text: '#D4D8DA',
  halo: '#1D2625',
  'water-text': '#8FCFE4',
};

/**
 * Holds nothing but colours, like the other two: `styleOf` draws the same shapes with it and adds
 * no aerial images.
 */
const satellite: Colors = {
  sea: '#1B3A4B',
  land: '#6F7553',
  border: '#C9C7A8',
  field: '#8E8A5B',
  heath: '#7C6674',
  wood: '#3B4F2D',
  park: '#66743F',
  meadow: '#7F8B4C',
  lawn: '#6E8443',
  garden: '#56703A',
  shore: '#9A8F69',
  water: '#2F5560',
  pool: '#58B9CC',
  sand: '#CDBB8C',
  deck: '#A6957A',
  court: '#A4634A',
  parking: '#8C8A83',
  road: '#A9A79E',
  casing: '#6C6B5C',
  path: '#B5A67F',
  roof: '#A5674A',
  'roof-shaded': '#7C4A35',
  shadow: '#232C1B',
  pitch: '#8C9655',
  tree: '#2E4424',
  'tree-lit': '#4C6635',
  text: '#FFFFFF',
  halo: '#26301F',
  'water-text': '#CFEAF2',
};

/**
 * The printed plan takes its colours from `day`. Without that entry, its shapes would fall back to
 * black.
 */
export const drawings: Record<string, Colors> = { day, night, satellite };

/**
 * Returns an expression for the map style that converts metres into pixels. One metre is about
 * 0.0213 pixels at zoom level 10, and 87.3 pixels at zoom level 22.
 */
const metres = (width: number | unknown[]) => [
  'interpolate',
  ['exponential', 2],
  ['zoom'],
  10,
  ['*', width, 0.0213],
  22,
  ['*', width, 87.3],
];

/**
 * The order is from bottom to top, whatever the order of the shapes in the data: water covers the
 * shore, and the pool covers the deck. Roofs and shadows are not in this list, because they must
 * lie above the roads. `as const` lets `fill` check each name against the colours.
 */
const areas = [
  'field',
  'heath',
  'wood',
  'park',
  'meadow',
  'lawn',
  'shore',
  'water',
  'sand',
  'deck',
  'parking',
  'court',
  'garden',
  'pool',
] as const;
/**
 * Used for the printed plan, where a road becomes 8 * 0.842 = 6.7 points wide. The map layers
 * below repeat these widths, so change both together.
 */
export const metresWide: Record<string, number> = { road: 8, lane: 4.5, path: 2.2 };

/**
 * Builds a complete map style from one set of colours. `url` turns a path into the address from
 * which the map loads the font and the two data files.
 */
export function styleOf(colors: Colors, url: (path: string) => string) {
  // `layer` comes last, so it can replace the defaults. A second layer for the same kind needs
  // this to set its own `id`, because the ids in a style must be unique.
  const park = (kind: string, layer: Record<string, unknown>) => ({
    id: kind,
    source: 'parks',
    filter: ['==', ['get', 'kind'], kind],
    minzoom: 10,
    ...layer,
  });
  // Works only for kinds that are also names of colours. A lane is not, so `line` receives its
  // colour separately.
  const fill = (kind: keyof Colors) =>
    park(kind, { type: 'fill', paint: { 'fill-color': colors[kind] } });
  // `width` is in metres and grows with the zoom level: a road of 8 metres is about 0.17 pixels
  // wide at level 10, 10.9 at level 16 and 698 at level 22.
  const line = (kind: string, id: string, width: number, color: string) =>
    park(kind, {
      id,
      type: 'line',
      layout: { 'line-cap': 'round', 'line-join': 'round' },
      paint: { 'line-color': color, 'line-width': metres(width) },
    });
  // `size` is in pixels and stays the same at each zoom level, unlike the widths of lines. The
  // font name must match the key in `font-faces`.
  const words = (kind: string, color: string, size: number, minzoom: number) =>
    park(kind, {
      type: 'symbol',
      minzoom,
      layout: {
        'text-field': ['get', 'name'],
        'text-font': ['Arial Bold'],
        'text-size': size,
        'text-letter-spacing': 0.04,
      },
      paint: { 'text-color': color, 'text-halo-color': colors.halo, 'text-halo-width': 1.4 },
    });

  // Layers are painted from first to last. Both casings come before the lane and road surfaces, so
  // that no edge crosses a junction. A road casing of 10.5 metres leaves 1.25 metres visible on
  // each side. Names of towns and countries stop at level 10, where the layers of the parks begin.
  return {
    version: 8,
    name: 'Parks',
    'font-faces': { 'Arial Bold': url('/map/fonts/Arial-Bold.ttf') },
    sources: {
      land: { type: 'geojson', data: url('/map/land.json'), attribution: 'Natural Earth' },
      parks: { type: 'geojson', data: url('/map/parks.json'), maxzoom: 18, tolerance: 0.1 },
    },
    layers: [
      { id: 'sea', type: 'background', paint: { 'background-color': colors.sea } },
      { id: 'land', source: 'land', type: 'fill', paint: { 'fill-color': colors.land } },
      {
        id: 'border',
        source: 'land',
        type: 'line',
        maxzoom: 10,
        paint: { 'line-color': colors.border, 'line-width': 1.2 },
      },
      ...areas.map(fill),
      line('road', 'road-casing', 10.5, colors.casing),
      line('lane', 'lane-casing', 6, colors.casing),
      line('path', 'path', 2.2, colors.path),
      line('lane', 'lane', 4.5, colors.road),
      line('road', 'road', 8, colors.road),
      park('pitch', {
        type: 'circle',
        paint: { 'circle-color': colors.pitch, 'circle-radius': metres(6.5) },
      }),
      fill('shadow'),
      fill('roof'),
      fill('roof-shaded'),
      park('tree', {
        type: 'circle',
        minzoom: 14,
        paint: {
          'circle-color': colors.tree,
          'circle-radius': metres(['/', ['get', 'size'], 2]),
          'circle-blur': 0.12,
        },
      }),
      park('tree', {
        id: 'tree-lit',
        type: 'circle',
        minzoom: 15.5,
        paint: {
          'circle-color': colors['tree-lit'],
          'circle-radius': metres(['/', ['get', 'size'], 3.4]),
          'circle-translate': [-1, -1],
          'circle-blur': 0.3,
        },
      }),
      words('label', colors.text, 12, 14),
      words('water-label', colors['water-text'], 12, 14),
      words('town', colors.text, 11, 5),
      words('country', colors.text, 13, 2),
    ].map(layer => (/^(town|country)$/.test(layer.id) ? { ...layer, maxzoom: 10 } : layer)),
  };
}
