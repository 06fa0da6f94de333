import { lightenDarkenColor } from './colors';

test.each([
  ['#B0D411', -20, '#8daa0e'],
  ['#6EBB20', -20, '#58961a'],
  ['#30B494', -20, '#269076'],
  ['#00205E', -20, '#001a4b'],
  ['#F3F4F5', 20, '#ffffff'],
  ['#00205E', 0, '#00205e'],
])('lightenDarkenColor(%j, %i) returns %j', (color, percent, result) => {
  expect(lightenDarkenColor(color, percent)).toBe(result);
});
