import { screen } from '@testing-library/react-native';
import { StyleSheet, type TextStyle } from 'react-native';
import { icons } from '@/assets/icons';

type Node = ReturnType<typeof screen.toJSON> | string;
type Part = Exclude<Node, string | null>;

const iconNames = new Map(
  Object.entries(icons).map(([name, code]) => [String.fromCodePoint(code), name]),
);

type Color = readonly [red: number, green: number, blue: number, alpha: number];

/** Each part from 0 to 1. Of a gradient it is the first one. */
function readColor(color: unknown): Color | undefined {
  // As drawings have it.
  const text =
    typeof color === 'number' ? `#${(color & 0xffffff).toString(16).padStart(6, '0')}` : color;
  const [, hex, list] = /#(\w{6,8})|rgba?\(([^)]+)\)/.exec(`${text}`) ?? [];
  const parts = hex
    ? [...hex.matchAll(/../g)].map(([part]) => Number.parseInt(part, 16) / 255)
    : list?.split(',').map((part, place) => Number(part) / (place < 3 ? 255 : 1));
  if (!parts) return undefined;
  const [red = 0, green = 0, blue = 0, alpha = 1] = parts;
  return [red, green, blue, alpha];
}

/** As a guest would call it. White, gray and black say nothing. */
function nameOf(color: unknown) {
  const [red, green, blue] = readColor(color) ?? [0, 0, 0];
  const most = Math.max(red, green, blue);
  const range = most - Math.min(red, green, blue);
  if (range < 0.25) return [];
  if (most === blue) return ['blue'];
  if (most === green) return ['green'];
  return [green - blue > range / 4 ? 'orange' : 'red'];
}

const styleOf = (part: Part): TextStyle & { backgroundImage?: string } =>
  StyleSheet.flatten(part.props.style) ?? {};
const partsOf = (part: Part) => (part.children ?? []) as Node[];

interface Look {
  /** The first ones of a part. */
  words: string;
  /** Those that have no words beside them yet. */
  signs: string[];
  lines: [words: string, signs: string[]][];
}

function look(node: Node): Look {
  if (!node) return { words: '', signs: [], lines: [] };
  if (typeof node === 'string') {
    const icon = iconNames.get(node);
    return { words: icon ? '' : node, signs: icon ? [icon] : [], lines: [] };
  }
  const { source, fill, stroke, gradient, testID, lngLat } = node.props;
  const { color, backgroundColor, backgroundImage } = styleOf(node);
  const parts = partsOf(node).map(look);
  const all = parts.map(part => part.words);
  // A marker on a map has no words but its name.
  const [, marker = ''] = /^marker-(?:facility_)?(.*?)(?:_[\d.]+)*$/.exec(testID) ?? [];
  const words =
    node.type === 'Text'
      ? all.join('').replace(/\s+/g, ' ').trim()
      : marker || (all.find(Boolean) ?? '');
  const [picture] = Array.isArray(source) ? source : [];
  const paints = [fill?.payload, stroke?.payload, gradient?.[1], backgroundColor, backgroundImage];
  const signs = [
    ...(lngLat ? [`${lngLat}`] : []),
    ...(picture ? [`${picture.uri ?? picture.testUri}`.replace(/^.*\/|\?.*$/g, '')] : []),
    ...paints.flatMap(nameOf),
    ...(node.type === 'Text' ? nameOf(color) : []),
    ...parts.flatMap(part => part.signs),
  ];
  const lines = parts.flatMap(part => part.lines);
  if (!words || signs.length === 0) return { words, signs, lines };
  return { words, signs: [], lines: [...lines, [words, signs]] };
}

/** What a page says without words: its colours, icons and pictures, each with the words next to it. */
export function describeAppearance() {
  const { lines, signs } = look({ ...screen.container.toJSON() } as Part);
  const all: Look['lines'] = [];
  for (const [words, more] of [...lines, ['', signs] as const]) {
    const last = all.at(-1);
    if (more.length === 0) continue;
    if (last?.[0] === words) last[1].push(...more);
    else all.push([words, [...more]]);
  }
  return all.map(([words, more]) => `${words}: ${[...new Set(more)].join(', ')}`);
}

/** For the eye. */
function brightness(color: Color) {
  const [red = 0, green = 0, blue = 0] = color.map(part =>
    part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4,
  );
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue + 0.05;
}

function over([red, green, blue, alpha]: Color, ground?: Color): Color | undefined {
  if (alpha === 1) return [red, green, blue, 1];
  if (!ground) return undefined;
  const mix = (part: number, below: number) => part * alpha + below * (1 - alpha);
  return [mix(red, ground[0]), mix(green, ground[1]), mix(blue, ground[2]), 1];
}

const paintOf = (part: Part) =>
  readColor(styleOf(part).backgroundImage ?? styleOf(part).backgroundColor);

/** Of a part itself, or of what it holds. */
const has = (node: Node, is: (part: Part) => boolean): boolean =>
  typeof node !== 'string' &&
  node !== null &&
  (is(node) || partsOf(node).some(part => has(part, is)));
/** Dots and lines cover nothing. */
const isPainted = (part: Part) =>
  Boolean(part.props.source || paintOf(part)) && !(Number(styleOf(part).width) < 12);
const floats = (node: Node): boolean => {
  if (typeof node === 'string' || node === null) return false;
  const [only, ...others] = partsOf(node);
  return styleOf(node).position === 'absolute' || (others.length === 0 && floats(only ?? null));
};

function* faintIn(node: Node, behind?: Color, ground = behind, ink?: Color): Generator<string> {
  if (typeof node === 'string') {
    if (!ink || !ground || !node.trim()) return;
    const [darker = 0, brighter = 0] = [ink, ground].map(brightness).sort((a, b) => a - b);
    // By day an arrow that leads nowhere is as pale as that.
    if (brighter / darker < (behind ? 1.5 : 1.3)) yield iconNames.get(node) ?? node;
  } else if (node) {
    const paint = paintOf(node);
    const below = paint ? over(paint, ground) : ground;
    const parts = partsOf(node);
    for (const [place, part] of parts.entries()) {
      let own = below;
      // What lies under it need not hold it.
      for (const other of parts.slice(0, place)) {
        if (!has(other, isPainted) || !(floats(other) || floats(part))) continue;
        const cover = paintOf(other as Part);
        own = cover ? over(cover, own) : behind;
      }
      yield* faintIn(part, behind, own, readColor(styleOf(node).color) ?? ink);
    }
  }
}

/** Words and icons that hardly differ from what lies behind them. At night that is dark, pictures and all. */
export const findLowContrast = (isNight: boolean) => [
  ...faintIn({ ...screen.container.toJSON() } as Part, isNight ? [0.2, 0.2, 0.2, 1] : undefined),
];
