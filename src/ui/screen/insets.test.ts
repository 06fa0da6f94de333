import { settleInsets } from './insets';

const insets = (top: number, bottom: number) => ({ top, bottom, left: 0, right: 0 });

test.each([
  // Columns: the device, whether it runs Android, the insets that it reports one after another, and
  // the insets that the app uses. With a high navigation bar, the app uses a top inset of 36,
  // because the reported one is unreliable.
  ['Android with a high navigation bar', true, [insets(24, 48), insets(40, 48)], insets(36, 48)],
  ['Android with gestures', true, [insets(24, 16)], insets(24, 16)],
  ['an iPhone', false, [insets(47, 34), insets(20, 34)], insets(47, 34)],
  [
    'an iPad whose top inset shrinks while the bottom inset grows',
    false,
    [insets(24, 0), insets(20, 20)],
    insets(20, 20),
  ],
])(
  'on %s, the app replaces the insets only when one of them grows',
  (_, isAndroid, reports, used) => {
    expect(
      reports.reduce((stored, current) => settleInsets(stored, current, isAndroid), insets(0, 0)),
    ).toEqual(used);
  },
);
