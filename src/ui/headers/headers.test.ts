import { headerHeights } from './headerHeights';
import {
  imageHeaderHeights,
  pictureTransform,
  type StickyImageHeaderSize,
  visibilityAfter,
} from './imageHeaderMotion';

test.each([0, 24, 59])(
  'a header below a status bar of %i points is high enough for its title',
  topInset => {
    const heightOf = (main: boolean, hasSubtitle: boolean) =>
      headerHeights({ topInset, barHeight: 50, main, hasSubtitle }).TOTAL_HEADER_HEIGHT;
    expect(heightOf(false, false)).toBeGreaterThanOrEqual(topInset + 50);
    expect(heightOf(true, false)).toBeGreaterThan(heightOf(false, false));
    expect(heightOf(true, true)).toBeGreaterThan(heightOf(true, false));
  },
);

test.each([
  ['small phone', 320, 568, 20],
  ['phone', 390, 844, 47],
  ['tablet', 834, 1194, 24],
  ['tablet in landscape', 1194, 834, 24],
])(
  'on a %s, an image header can collapse and leaves space for the content',
  (_, width, height, top) => {
    const screen = { width, height, isLandscape: width > height, insets: { top } };
    const sizes: StickyImageHeaderSize[] = ['s', 'm', 'l', 'xl', 'keytab', 'stretch'];
    for (const size of sizes) {
      const { EXPANDED_HEADER_HEIGHT, HEADER_SOLID_THRESHOLD } = imageHeaderHeights(size, screen);
      expect(HEADER_SOLID_THRESHOLD).toBeGreaterThan(0);
      expect(height - EXPANDED_HEADER_HEIGHT).toBeGreaterThan(150);
    }
  },
);

test('the image of a header moves more slowly than the content, and grows when the guest pulls the screen down', () => {
  const at = (offset: number) => Object.assign({}, ...pictureTransform(offset, 1, 2));
  expect(at(0)).toEqual({ translateY: -0, scale: 1 });
  expect(at(100).translateY).toBeLessThan(0);
  expect(at(100).translateY).toBeGreaterThan(-100);
  expect(at(100).scale).toBe(1);
  expect(at(-50).scale).toBeGreaterThan(1);
  expect(at(-500).scale).toBe(2);
});

const atTop = { title: false, dots: true };
const away = { title: true, dots: false };

test.each([
  ['a title that appears when the header has collapsed', {}, [atTop, away, atTop]],
  ['the same title with `pullBack`', { pullBack: true }, [atTop, away, atTop]],
  ['a title that is always visible', { titleOverImage: true }, [away, away, away]],
])(
  'an image header shows its page dots only while its title is hidden: %s',
  (_, options, expected) => {
    let shown = { title: false, dots: false };
    const offsets = [0, 60, 300, 60, 0];
    const seen = offsets.map((offset, index) => {
      shown = visibilityAfter(shown, offset, offsets[index - 1] ?? 0, {
        titleOverImage: false,
        pullBack: false,
        threshold: 143,
        ...options,
      });
      return shown;
    });
    expect([seen[0], seen[2], seen[4]]).toEqual(expected);
  },
);
