import { WHOLE, zoom } from './zoom';

const screen = { x: 400, y: 800 };
const middle = { x: 0, y: 0 };
const corner = { x: 100, y: -200 };

test('the zoomed image follows the fingers', () => {
  const view = zoom(WHOLE, 2, corner, corner, screen);
  expect(view).toEqual({ scale: 2, x: -100, y: 200 });
  expect(zoom(view, 1, middle, { x: 30, y: -50 }, screen)).toEqual({ scale: 2, x: -70, y: 150 });
});

test.each([
  ['make an image smaller than the screen', 0.5, { x: 90, y: 0 }, WHOLE],
  ['move an image beyond its edge', 2, { x: 900, y: -900 }, { scale: 2, x: 200, y: -400 }],
  ['zoom in by more than a factor of 5', 40, middle, { scale: 5, x: 0, y: 0 }],
])(
  'a zoomed image stays within its limits when the guest tries to %s',
  (_, factor, to, expected) => {
    expect(zoom(WHOLE, factor, middle, to, screen)).toEqual(expected);
  },
);
