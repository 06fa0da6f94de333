export type StickyImageHeaderSize = 's' | 'm' | 'l' | 'xl' | 'stretch' | 'keytab';

interface Screen {
  width: number;
  height: number;
  isLandscape: boolean;
  insets: { top: number };
}

export function imageHeaderHeights(
  size: StickyImageHeaderSize,
  { width, height, isLandscape, insets: { top } }: Screen,
) {
  const expanded = {
    s: 166,
    m: 250,
    l: Math.max(Math.round(width / 2), 246 + top),
    xl: 378 + top,
    keytab: 324 + top,
    stretch: height - 328,
  }[size];
  const EXPANDED_HEADER_HEIGHT = isLandscape && size !== 'stretch' ? 320 : (expanded ?? 220);
  const COLLAPSED_HEADER_HEIGHT = 60 + top;
  return {
    size,
    EXPANDED_HEADER_HEIGHT,
    COLLAPSED_HEADER_HEIGHT,
    /** Scroll position at which the header has collapsed completely. */
    HEADER_SOLID_THRESHOLD: EXPANDED_HEADER_HEIGHT - COLLAPSED_HEADER_HEIGHT,
  };
}

type Range = readonly [from: number, to: number];

/**
 * Converts a value from the first range to the second one: `from` becomes `start`, and `to` becomes
 * `end`. Values outside the first range count as its nearest end.
 */
export function ramp(value: number, [from, to]: Range, [start, end]: Range) {
  'worklet';
  const share = Math.min(1, Math.max(0, (value - from) / (to - from)));
  return start + (end - start) * share;
}

/**
 * Returns the transform of a header's image. When the content scrolls up by one point, the image
 * moves up by `accelerate / 2` points. The image grows up to `maxScale` when the guest pulls it
 * down.
 */
export function pictureTransform(offset: number, accelerate: number, maxScale: number) {
  'worklet';
  return [
    { translateY: offset > 0 ? -(offset * accelerate) / 2 : -offset / 6 },
    { scale: ramp(-offset, [0, 150], [1, maxScale]) },
  ];
}

export interface Visibility {
  title: boolean;
  dots: boolean;
}

interface TitleOptions {
  titleOverImage: boolean;
  pullBack: boolean;
  threshold: number;
}

/**
 * Returns whether the header's title and page dots are visible after scrolling from `previous` to
 * `offset`. `shown` contains their visibility before. With `pullBack`, `title` only decides whether
 * the dots can appear.
 */
export function visibilityAfter(
  shown: Visibility,
  offset: number,
  previous: number,
  { titleOverImage, pullBack, threshold }: TitleOptions,
): Visibility {
  'worklet';
  let { title, dots } = shown;
  if (titleOverImage) title = true;
  else if (!pullBack) title = offset > threshold - 10;
  else if (offset < 20 || (offset < previous && offset < 100)) title = false;
  else if (offset > previous && offset > 20) title = true;

  if (offset < 0 || offset > 5) dots = false;
  else if (!title) dots = true;
  return { title, dots };
}
