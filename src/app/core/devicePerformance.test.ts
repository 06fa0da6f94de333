import { rateDevice } from './devicePerformance';
import { generateGuid } from './identifiers';

test.each([
  ['14', 600_000_001, 'high', false],
  ['14', 600_000_000, 'mid', false],
  ['14', 400_000_001, 'mid', false],
  ['14', 400_000_000, 'low', true],
  ['7', 900_000_000, 'low', false],
  ['7.1.2', 900_000_000, 'high', false],
])('Android %s with %s bytes is %s, low-end: %s', (version, memory, performance, lowEnd) => {
  expect(rateDevice(version, memory)).toEqual({
    devicePerformance: performance,
    isLowEndDevice: lowEnd,
  });
});

test('an identifier keeps its leading zeros', () => {
  expect(generateGuid(() => 0)).toBe('00000000-0000-0000-0000-000000000000');
  expect(generateGuid(() => 0.999999999)).toBe('ffffffff-ffff-ffff-ffff-ffffffffffff');
  expect(generateGuid()).toMatch(/^[0-9a-f]{8}(-[0-9a-f]{4}){3}-[0-9a-f]{12}$/);
});
