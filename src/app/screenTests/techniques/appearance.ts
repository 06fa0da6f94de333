import { screen } from '@testing-library/react-native';
import { StyleSheet, type TextStyle } from 'react-native';
import { iconNames } from '../driver';

type Node = ReturnType<typeof screen.toJSON> | string;
type Part = Exclude<Node, string | null>;

type Color = readonly [red: number, green: number, blue: number, alpha: number];

/** Returns the parts of a colour, from 0 to 1. For a gradient it returns the first colour. */
function readColor(color: unknown): Color | undefined {
  // SVG images contain colours as numbers.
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

/** Returns a list with the name of the colour. The list is empty for white, grey and black. */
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
  /** First text inside the node, for example "Next" in the snapshot's line "Next: green". */
  words: string;
  /**
   * Colours, icons and images inside a node without text. The nearest surrounding node with text
   * adds them to its line in the snapshot.
   */
  details: string[];
  lines: [words: string, details: string[]][];
}

function look(node: Node): Look {
  if (!node) return { words: '', details: [], lines: [] };
  if (typeof node === 'string') {
    const icon = iconNames.get(node);
    return { words: icon ? '' : node, details: icon ? [icon] : [], lines: [] };
  }
  const { source, fill, stroke, gradient, testID, lngLat } = node.props;
  const { color, backgroundColor, backgroundImage } = styleOf(node);
  const parts = partsOf(node).map(look);
  const all = parts.map(part => part.words);
  // A map marker has no text, so its name from the test id is used instead.
  const [, marker = ''] = /^marker-(?:facility_)?(.*?)(?:_[\d.]+)*$/.exec(testID) ?? [];
  const words =
    node.type === 'Text'
      ? all.join('').replace(/\s+/g, ' ').trim()
      : marker || (all.find(Boolean) ?? '');
  const [image] = Array.isArray(source) ? source : [];
  const paints = [fill?.payload, stroke?.payload, gradient?.[1], backgroundColor, backgroundImage];
  const details = [
    ...(lngLat ? [`${lngLat}`] : []),
    ...(image ? [`${image.uri ?? image.testUri}`.replace(/^.*\/|\?.*$/g, '')] : []),
    ...paints.flatMap(nameOf),
    ...(node.type === 'Text' ? nameOf(color) : []),
    ...parts.flatMap(part => part.details),
  ];
  const lines = parts.flatMap(part => part.lines);
  if (!words || details.length === 0) return { words, details, lines };
  return { words, details: [], lines: [...lines, [words, details]] };
}

/** Returns the colours, icons and images of the screen, grouped by the text beside them. */
export function describeAppearance() {
  const { lines, details } = look({ ...screen.container.toJSON() } as Part);
  const all: Look['lines'] = [];
  for (const [words, more] of [...lines, ['', details] as const]) {
    const last = all.at(-1);
    if (more.length === 0) continue;
    if (last?.[0] === words) last[1].push(...more);
    else all.push([words, [...more]]);
  }
  return all.map(([words, more]) => `${words}: ${[...new Set(more)].join(', ')}`);
}

/** Returns how bright a colour looks to the eye, for the calculation of contrast. */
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

/** Returns whether the node itself or any node inside it meets the condition. */
const has = (node: Node, is: (part: Part) => boolean): boolean =>
  typeof node !== 'string' &&
  node !== null &&
  (is(node) || partsOf(node).some(part => has(part, is)));
/**
 * Returns whether the part has an image or a background, which can hide the parts behind it.
 * Returns false for a part that is narrower than 12 points, such as a dot.
 */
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
    // Requires a contrast of 1.5 in dark mode, the only mode in which `behind` is set. Light mode
    // requires only 1.3, because the arrows of disabled buttons are pale there.
    if (brighter / darker < (behind ? 1.5 : 1.3)) yield iconNames.get(node) ?? node;
  } else if (node) {
    const paint = paintOf(node);
    const below = paint ? over(paint, ground) : ground;
    const parts = partsOf(node);
    for (const [place, part] of parts.entries()) {
      let own = below;
      // Finds the background of this part. An earlier part counts as background if one of the two
      // has an absolute position, because the test can't measure whether they overlap.
      for (const other of parts.slice(0, place)) {
        if (!has(other, isPainted) || !(floats(other) || floats(part))) continue;
        const cover = paintOf(other as Part);
        own = cover ? over(cover, own) : behind;
      }
      yield* faintIn(part, behind, own, readColor(styleOf(node).color) ?? ink);
    }
  }
}

/**
 * Returns texts and icons with too little contrast. If `isDark` is true, an unknown background
 * counts as dark grey. Otherwise, texts on an unknown background are skipped.
 */
export const findLowContrast = (isDark: boolean) => [
  ...faintIn({ ...screen.container.toJSON() } as Part, isDark ? [0.2, 0.2, 0.2, 1] : undefined),
];
