import { type Garland, hangFlags } from './bunting';

const rainbow = ['red', 'orange', 'yellow', 'green', 'blue'];
const hang = (change: Partial<Garland> = {}) =>
  hangFlags({ width: 390, height: 169, right: true, colors: rainbow, ...change }).flags;

test.each([true, false])(
  'the flags hang side by side within the garland’s area (lower end on the right: %s)',
  right => {
    const flags = hang({ right });
    expect(flags.length).toBeGreaterThan(15);
    let end = 0;
    for (const { corners } of flags) {
      const [from, to, tip] = corners as [{ x: number }, { x: number }, { x: number; y: number }];
      expect(from.x).toBeGreaterThan(end);
      expect(to.x).toBeLessThan(390);
      expect(tip.y).toBeLessThan(169);
      end = to.x;
    }
  },
);

test('three flags in a row have different colours when there are five colours', () => {
  const colors = hang({ width: 4000 }).map(({ color }) => color);
  const repeated = colors.filter((color, i) => colors.slice(Math.max(0, i - 2), i).includes(color));
  expect(repeated).toEqual([]);
});

test.each([
  ['two colours alternate', ['red', 'blue'], 2],
  ['all flags have the only colour', ['red'], 1],
  ['equal colours count as one', ['red', 'red', 'red', 'red'], 1],
  ['there are no flags without colours', [], 0],
])(
  'neighbouring flags have different colours when there are at least two colours: %s',
  (_, colors, differing) => {
    const hung = hang({ colors }).map(({ color }) => color);
    expect(new Set(hung).size).toBe(differing);
    expect(hung.every((color, i) => differing < 2 || color !== hung[i - 1])).toBe(true);
  },
);

test('a garland has no flags when it is too short for them', () => {
  expect(hang({ width: 20, height: 21 })).toEqual([]);
});
