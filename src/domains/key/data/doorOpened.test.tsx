import { act, renderHook } from '@testing-library/react-native';
import { checkinNowImperative } from '@/domains/stay/background';
import { useDoorOpened } from './doorOpened';

jest.mock('@/domains/stay', () => ({ useChecklist: () => ({ blockingTasks: 0 }) }));
jest.mock('@/domains/stay/background', () => ({ checkinNowImperative: jest.fn() }));
jest.mock('./keyBooking', () => ({
  useKeyBooking: () => ({
    data: {
      bookingReference: '41250001',
      status: 'BOOKED',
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
});
