import { format } from './texts';

test.each([
  ['{1} en {0}', ['Anna', 'Bo'], 'Bo en Anna'],
  ['{0} en {1}', ['{1}', '$&'], '{1} en $&'],
  ['{0} en {1}', ['Anna'], 'Anna en {1}'],
  ['{0}', ['', 'Bo'], ''],
])('replaces the placeholders in "%s" by %j', (text, values, expected) => {
  expect(format(text, ...values)).toBe(expected);
});
