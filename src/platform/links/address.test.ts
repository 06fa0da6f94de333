import { isOpening, mayOpen } from './address';

test.each([
  ['https://www.tovema.example/nl', [], true],
  ['https://example.org/?next=javascript:alert(1)', [], true],
  ['tel:+31201234567', [], false],
  ['tel:+31201234567', ['mailto', 'tel'], true],
  ['otherbank://pay?to=me', ['mailto', 'tel'], false],
  [' JavaScript:alert(1)', [], false],
  ['java\n\tscript:alert(1)', [], false],
  ['file:///data/data/com.example.tovema/files/store', [], false],
  ['intent://scan/#Intent;scheme=https;end', [], false],
  ['www.tovema.example', [], false],
])('%j, where %j is expected, may be opened: %s', (url, expected, allowed) => {
  expect(mayOpen(url, expected)).toBe(allowed);
});

test('two quick taps open a page once, a later one opens it again', () => {
  jest.useFakeTimers();
  const tap = () => isOpening('https://pay.tovema.example/41250001');
  expect([tap(), tap(), isOpening('https://www.tovema.example')]).toEqual([false, true, false]);
  expect(tap()).toBe(false);
  jest.advanceTimersByTime(1000);
  expect(tap()).toBe(false);
  jest.useRealTimers();
});
