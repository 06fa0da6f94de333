import { palettes } from './palettes';

/** Returns the relative luminance of a colour, from 0 to 1. */
function brightness(color: string) {
  const parts = [1, 3, 5].map(at => Number.parseInt(color.slice(at, at + 2), 16) / 255);
  const [red = 0, green = 0, blue = 0] = parts.map(part =>
    part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4,
  );
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

test.each(Object.entries(palettes))('texts have enough contrast in the theme "%s"', (_, colors) => {
  for (const text of [colors.black, colors.dark]) {
    for (const ground of [colors.white, colors.canvas]) {
      const [darker = 0, brighter = 0] = [text, ground].map(brightness).sort((a, b) => a - b);
      expect((brighter + 0.05) / (darker + 0.05)).toBeGreaterThan(4.5);
    }
  }
});
