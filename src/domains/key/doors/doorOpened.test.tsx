import { act, renderHook } from '@testing-library/react-native';
import { checkinNowImperative } from '@/domains/stay/background';
import { useLateArrival } from './arrival';
import { useDoorOpened } from './doorOpened';

jest.mock('@/domains/stay/background', () => ({ checkinNowImperative: jest.fn() }));
/** The houses that the key opens. The Key tab is about the first one. */
let mockHouses: (Omit<ReturnType<typeof house>, 'key'> & { key: string | null })[];
const house = (bookingReference: string, arrivalDate = 1, status = 'BOOKED') => ({
  ...{ bookingReference, arrivalDate, status, key: null },
});
beforeEach(() => {
  mockHouses = [house('41250001')];
});
jest.mock('./doors', () => ({ useDoors: () => ({ tried: mockHouses }) }));
jest.mock('./keyBooking', () => ({
  useKeyBooking: (reference = mockHouses[0]?.bookingReference) => ({
    data: {
      iceName: 'Marijke',
      featuresEnabled: { checkIn: { keyUse: true } },
      ...mockHouses.find(({ bookingReference }) => bookingReference === reference),
    },
    refetch: async () => {},
  }),
}));

test('a guest who opens two doors in a row arrives once, and again only when that has failed', async () => {
  jest.useFakeTimers();
  let answer = (_: { success: boolean; message: null }) => {};
  jest
    .mocked(checkinNowImperative)
    .mockImplementation(() => new Promise(resolve => (answer = resolve)));
  const { result } = await renderHook(useDoorOpened);
  const openDoor = () => act(async () => void result.current());

  await openDoor();
  await openDoor();
  expect(checkinNowImperative).toHaveBeenCalledTimes(1);

  await act(async () => answer({ success: false, message: null }));
  await openDoor();
  expect(checkinNowImperative).toHaveBeenCalledTimes(2);
  await act(async () => answer({ success: true, message: null }));
});

test('an arrival without a connection is reported once there is one', async () => {
  jest.useFakeTimers();
  jest
    .mocked(checkinNowImperative)
    .mockReset()
    .mockRejectedValueOnce('NO INTERNET')
    // It has come back, and is still too weak.
    .mockRejectedValueOnce('NO INTERNET')
    .mockResolvedValue({ success: true, message: null });
  const { result } = await renderHook(() => {
    useLateArrival();
    return useDoorOpened();
  });
  await act(() => result.current());
  expect(checkinNowImperative).toHaveBeenCalledTimes(1);
  for (let time = 0; time < 20; time++) await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(checkinNowImperative).toHaveBeenCalledTimes(3);
});

test('the next start still knows whose door has opened', async () => {
  jest.useFakeTimers();
  const checkIn = jest.mocked(checkinNowImperative).mockReset().mockRejectedValue('NO INTERNET');
  mockHouses = [house('41250003')];
  const { result, unmount } = await renderHook(useDoorOpened);
  await act(() => result.current());
  await unmount();
  for (const [reference, isReported] of [
    ['41250004', false],
    ['41250003', true],
  ] as const) {
    checkIn.mockClear();
    mockHouses = [house(reference)];
    const next = await renderHook(useLateArrival);
    await act(() => jest.advanceTimersByTimeAsync(60_000));
    expect(checkIn.mock.calls.length > 0).toBe(isReported);
    await next.unmount();
  }
});

test.each([
  [
    'the next one is that of a house from the same day on',
    [house('A', 1, 'ARRIVED'), house('B')],
    'B',
  ],
  ['but not of one from another day on', [house('A', 1, 'ARRIVED'), house('B', 2)], undefined],
  [
    'it is that of the first house that the same key opens',
    [{ ...house('A'), key: 'shared' }, house('B')],
    'B',
  ],
  [
    'there is no other arrival where the reception wants to see its guests',
    [{ ...house('A'), featuresEnabled: { checkIn: { keyUse: false } } }],
    undefined,
  ],
])('once the guest has arrived with a door, %s', async (_, houses, expected) => {
  jest.mocked(checkinNowImperative).mockReset().mockResolvedValue({ success: true, message: null });
  mockHouses = houses;
  const { result } = await renderHook(useDoorOpened);
  await act(() => result.current());
  const [arrival] = jest.mocked(checkinNowImperative).mock.calls;
  expect(arrival?.[0].bookingReference).toBe(expected);
});
