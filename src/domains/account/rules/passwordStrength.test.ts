import { getPasswordLevel } from './passwordStrength';

test.each([
  ['', 0],
  ['abcdefgh', 0],
  ['abcdefghijkl', 0],
  ['abcdEFG', 0],
  ['abcdEFGH', 1],
  ['abcdEF1!', 1],
  ['abcdefEF12', 2],
  ['abcdEFG12!', 2],
  ['abcdEFGH12!?', 3],
  ['éèêëÉÈÊË    ', 0],
])('the password "%s" has the strength level %i', (password, level) => {
  expect(getPasswordLevel(password)).toBe(level);
});
