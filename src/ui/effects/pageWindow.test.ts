import { isReduced, WINDOW, windowOffset } from './pageWindow';

test.each([
  [3, 0, [0, 1, 2], []],
  [3, 2, [0, 1, 2], []],
  [5, 2, [0, 1, 2, 3, 4], []],
  [8, 0, [0, 1, 2, 3, 4], [4]],
  [8, 4, [2, 3, 4, 5, 6], [2, 6]],
  [8, 7, [3, 4, 5, 6, 7], [3]],
])(
  'a page indicator with %i dots, of which dot %i is selected, shows the dots %j',
  (length, selected, visible, reduced) => {
    const first = -windowOffset(length, selected);
    const dots = Array.from({ length }, (_, index) => index).slice(first, first + WINDOW);
    expect(dots).toEqual(visible);
    expect(dots.filter(index => isReduced(length, selected, index))).toEqual(reduced);
  },
);
