import { isAllowedUrl, isOpening } from './address';

test.each([
  ['https://www.tovema.example/nl', true],
  ['https://example.org/?next=javascript:alert(1)', true],
  ['tel:+31201234567', true],
  ['mailto:info@tovema.example', true],
  ['whatsapp://send?phone=31612345678', true],
  ['com.example.tovema://payment', true],
  [' JavaScript:alert(1)', false],
  ['java\n\tscript:alert(1)', false],
  ['data:text/html,<script>alert(1)</script>', false],
  ['file:///data/data/com.example.tovema/files/store', false],
  ['content://com.example.tovema/keys', false],
  ['intent://scan/#Intent;scheme=https;end', false],
  ['www.tovema.example', false],
])('returns whether the app may open the URL %j: %s', (url, allowed) => {
  expect(isAllowedUrl(url)).toBe(allowed);
});

test('opens a URL once when it is tapped twice within a second', () => {
  jest.useFakeTimers();
  const tap = () => isOpening('https://pay.tovema.example/41250001');
  expect(tap()).toBe(false);
  jest.advanceTimersByTime(400);
  expect([tap(), isOpening('https://www.tovema.example')]).toEqual([true, false]);
  expect(tap()).toBe(false);
  jest.advanceTimersByTime(1000);
  expect(tap()).toBe(false);
  jest.useRealTimers();
});
