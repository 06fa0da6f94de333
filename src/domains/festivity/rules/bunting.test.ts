import { type Garland, hangFlags } from './bunting';

const rainbow = ['red', 'orange', 'yellow', 'green', 'blue'];
const hang = (change: Partial<Garland> = {}) =>
  hangFlags({ width: 390, height: 169, right: true, colors: rainbow, ...change }).flags;

test.each([true, false])('flags hang side by side, inside their room (to the right: %s)', right => {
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
});

test('no flag looks like one of its two neighbours', () => {
  const colors = hang({ width: 4000 }).map(({ color }) => color);
  const repeated = colors.filter((color, i) => colors.slice(Math.max(0, i - 2), i).includes(color));
  expect(repeated).toEqual([]);
});

test.each([
  ['two colours take turns', ['red', 'blue'], 2],
  ['one colour is all there is', ['red'], 1],
  ['the same colour twice is one', ['red', 'red', 'red', 'red'], 1],
  ['without colours there are no flags', [], 0],
])('%s', (_, colors, differing) => {
  const hung = hang({ colors }).map(({ color }) => color);
  expect(new Set(hung).size).toBe(differing);
  expect(hung.every((color, i) => differing < 2 || color !== hung[i - 1])).toBe(true);
});

test('a line that is too short carries no flag', () => {
  expect(hang({ width: 20, height: 21 })).toEqual([]);
});
