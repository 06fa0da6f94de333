import { act, renderHook } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import * as popups from '@/ui/popup/PopupProvider';
import { useKeyPopups } from './useKeyPopups';

const openPopup = jest.fn();
jest.spyOn(popups, 'usePopup').mockReturnValue({ openPopup, closePopup() {} } as never);
let mockCurrent: object;
jest.mock('@/records/reservation', () => ({ useGetReservation: () => ({ data: mockCurrent }) }));

const settled = { isFocused: true, isChecked: true, isArrivalDay: true, keyExpired: false };

/** Renders the hook for a minute, and returns the id (`key`) of each popup that has opened. */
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
  // Presses the popup’s button. Only then does the app store that it has asked the guest to check
  // the accommodation.
  const { component } = openPopup.mock.lastCall?.[0] ?? {};
  (component as ReactElement<{ onCTA?(): void }> | undefined)?.props.onCTA?.();
  return told;
}

test('shows each popup only once per booking, even after a restart of the app', async () => {
  jest.useFakeTimers();
  for (const house of ['41250001', '41250002']) {
    expect(await look(house, false)).toEqual(['almost-ready']);
    expect(await look(house, false)).toEqual([]);
    expect(await look(house, true)).toEqual(['check-accommodation']);
    expect(await look(house, true)).toEqual([]);
  }
});

test.each([
  { who: 'a camping guest', own: { unitTypeIndicator: 'CAMPING' } },
  { who: 'a guest with a shared key', own: { type: 'META' } },
  { who: 'a guest who hasn’t checked in', own: { holidayStarted: false } },
  { who: 'a guest who has checked out', own: { status: 'DEPARTED' } },
  { who: 'a guest whose Home tab shows another booking', current: { bookingReference: '1' } },
])('doesn’t ask $who to check the accommodation', async ({ who, own, current }) => {
  jest.useFakeTimers();
  // Uses `who` as the booking reference. Each case needs a booking of its own, because each popup
  // opens only once per booking.
  expect(await look(who, true, own, current)).toEqual([]);
});
