import { act, renderHook } from '@testing-library/react-native';
import { checkinNowImperative } from '@/domains/stay/background';
import { useLateArrival } from './arrival';
import { useDoorOpened } from './doorOpened';

jest.mock('@/domains/stay/background', () => ({ checkinNowImperative: jest.fn() }));
jest.mock('./keyBooking', () => ({
  useKeyBooking: () => ({
    data: {
      bookingReference: '41250001',
      status: 'BOOKED',
      iceName: 'Marijke',
      featuresEnabled: { checkIn: { keyUse: true } },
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
    .mockResolvedValue({ success: true, message: null });
  const { result } = await renderHook(() => {
    useLateArrival();
    return useDoorOpened();
  });
  await act(() => result.current());
  expect(checkinNowImperative).toHaveBeenCalledTimes(1);
  for (let time = 0; time < 10; time++) await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(checkinNowImperative).toHaveBeenCalledTimes(2);
});
