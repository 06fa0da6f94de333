import { rateDevice } from './devicePerformance';

test.each([
  ['14', 600_000_001, 'high', false],
  ['14', 600_000_000, 'mid', false],
  ['14', 400_000_001, 'mid', false],
  ['14', 400_000_000, 'low', true],
  ['7', 900_000_000, 'low', false],
  ['7.1.2', 900_000_000, 'high', false],
])(
  'rateDevice(%j, %i) rates the speed as %j and sets `isLowEndDevice` to %s',
  (version, memory, performance, lowEnd) => {
    expect(rateDevice(version, memory)).toEqual({
      devicePerformance: performance,
      isLowEndDevice: lowEnd,
    });
  },
);
