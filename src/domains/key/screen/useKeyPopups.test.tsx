import { act, renderHook } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import * as popups from '@/ui/popup/PopupProvider';
import { useKeyPopups } from './useKeyPopups';

const openPopup = jest.fn();
jest.spyOn(popups, 'usePopup').mockReturnValue({ openPopup, closePopup() {} } as never);
let mockCurrent: object;
jest.mock('@/records/reservation', () => ({ useGetReservation: () => ({ data: mockCurrent }) }));

const settled = { isFocused: true, isChecked: true, isArrivalDay: true, keyExpired: false };

/** What the guest of that house is told, who looks at the key for a while and then closes the app. */
async function look(bookingReference: string, isReady: boolean, own = {}, current?: object) {
  openPopup.mockClear();
  const booking = { bookingReference, holidayStarted: true, ...own };
  mockCurrent = current ?? booking;
  const { unmount } = await renderHook(() =>
    useKeyPopups({ ...settled, booking, isUsable: isReady, accommodationReady: isReady }),
  );
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  await unmount();
  const told = openPopup.mock.calls.map(([{ key }]) => key);
  // The guest has read it.
  const { component } = openPopup.mock.lastCall?.[0] ?? {};
  (component as ReactElement<{ onCTA?(): void }> | undefined)?.props.onCTA?.();
  return told;
}

test('the guest of each house is told once what it is about, however often the app starts', async () => {
  jest.useFakeTimers();
  for (const house of ['41250001', '41250002']) {
    expect(await look(house, false)).toEqual(['almost-ready']);
    expect(await look(house, false)).toEqual([]);
    expect(await look(house, true)).toEqual(['check-accommodation']);
    expect(await look(house, true)).toEqual([]);
  }
});

test.each([
  { who: 'a camper', own: { unitTypeIndicator: 'CAMPING' } },
  { who: 'a friend, whom the stay was shared with', own: { type: 'META' } },
  { who: 'somebody who has not checked in', own: { holidayStarted: false } },
  { who: 'somebody who has left', own: { status: 'DEPARTED' } },
  { who: 'somebody whose start page shows another house', current: { bookingReference: '1' } },
])('$who is not asked to check the house', async ({ who, own, current }) => {
  jest.useFakeTimers();
  // Each has a house of their own: what was told of one is not told again.
  expect(await look(who, true, own, current)).toEqual([]);
});
