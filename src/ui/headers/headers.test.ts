import { headerHeights } from './headerHeights';
import {
  imageHeaderHeights,
  pictureTransform,
  type StickyImageHeaderSize,
  visibilityAfter,
} from './imageHeaderMotion';

test.each([
  ['plain, no notch', 20, 50, false, false, 78, 78],
  ['plain with a big title, no notch', 20, 60, false, false, 88, 88],
  ['plain', 47, 50, false, false, 97, 97],
  ['main', 47, 60, true, false, 107, 165],
  ['main with a subtitle', 47, 60, true, true, 107, 183],
])('header: %s', (_, topInset, barHeight, main, hasSubtitle, min, total) => {
  expect(headerHeights({ topInset, barHeight, main, hasSubtitle })).toEqual({
    MIN_HEADER_HEIGHT: min,
    TOTAL_HEADER_HEIGHT: total,
  });
});

test.each<[StickyImageHeaderSize, number, number, number]>([
  ['s', 390, 844, 166],
  ['m', 390, 844, 250],
  ['l', 390, 844, 293],
  ['l', 800, 1200, 400],
  ['xl', 390, 844, 425],
  ['keytab', 390, 844, 371],
  ['stretch', 390, 844, 516],
  ['m', 1194, 834, 320],
  ['stretch', 1194, 834, 506],
])('picture header "%s" on %i × %i', (size, width, height, expanded) => {
  const screen = { width, height, isLandscape: width > height, insets: { top: 47 } };
  expect(imageHeaderHeights(size, screen)).toEqual({
    size,
    EXPANDED_HEADER_HEIGHT: expanded,
    COLLAPSED_HEADER_HEIGHT: 107,
    HEADER_SOLID_THRESHOLD: expanded - 107,
  });
});

test('the picture lags behind the content, and grows when it is pulled', () => {
  expect(pictureTransform(100, 1, 2)).toEqual([{ translateY: -50 }, { scale: 1 }]);
  expect(pictureTransform(-75, 1, 2)).toEqual([{ translateY: 12.5 }, { scale: 1.5 }]);
  expect(pictureTransform(-300, 1, 1.2)).toEqual([{ translateY: 50 }, { scale: 1.2 }]);
});

test.each([
  [
    'titleOverImage',
    { titleOverImage: true },
    [0, 60],
    [
      [true, false],
      [true, false],
    ],
  ],
  [
    'plain',
    {},
    [0, 5, 133, 134, 133],
    [
      [false, true],
      [false, true],
      [false, false],
      [true, false],
      [false, false],
    ],
  ],
  [
    'pullBack',
    { pullBack: true },
    [0, 30, 110, 105, 99],
    [
      [false, true],
      [true, false],
      [true, false],
      [true, false],
      [false, false],
    ],
  ],
])('title and page dots: %s', (_, options, offsets, expected) => {
  let shown = { title: false, dots: false };
  let previous = 0;
  const seen = offsets.map(offset => {
    shown = visibilityAfter(shown, offset, previous, {
      titleOverImage: false,
      pullBack: false,
      threshold: 143,
      ...options,
    });
    previous = offset;
    return [shown.title, shown.dots];
  });
  expect(seen).toEqual(expected);
});
