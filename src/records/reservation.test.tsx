import { onlineManager, QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { META_RESERVATIONS_KEY } from '@/core/storageKeys';
import { persistQueryCache, restoreQueryCache } from '@/data/persistence';
import { atParkTime, startOfParkDay } from '@/i18n/dates';
import { storage } from '@/platform/storage';
import { UserContextProvider, useUserUpdater } from '@/session/userContext';
import { useCurrentPark } from './currentPark';
import { MetaReservationProvider } from './MetaReservationProvider';
import { ParkContext } from './ParkProvider';
import { useGetReservation } from './reservation';
import { useGetReservations } from './reservations';

const DAY = 86_400;
const now = Math.floor(Date.now() / 1000);
const listed = {
  bookingReference: '41250001',
  parkCode: 'PKA',
  arrivalDate: now + DAY,
  departureDate: now + 5 * DAY,
  status: 'BOOKED',
};

/** Response to each GraphQL operation, by its name. An operation without a response fails. */
let answers: Record<string, unknown>;
let client: QueryClient;

beforeEach(() => {
  answers = {};
  client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  globalThis.fetch = async (_: unknown, init?: RequestInit) => {
    const [name = ''] = Object.keys(answers).filter(key =>
      new RegExp(`\\b${key}\\(`).test(String(init?.body)),
    );
    if (!name) throw new TypeError('Failed to fetch');
    const { bookingReference = '' } = (answers[name] ?? {}) as { bookingReference?: string };
    const answer = String(init?.body).includes(bookingReference) ? answers[name] : null;
    return { status: 200, json: async () => ({ data: { [name]: answer } }) } as Response;
  };
});

const wrapper = ({ children }: { children: ReactNode }) => (
  <UserContextProvider>
    <QueryClientProvider client={client}>
      <MetaReservationProvider removeKey={async () => {}}>
        <ParkContext value="PKB">{children}</ParkContext>
      </MetaReservationProvider>
    </QueryClientProvider>
  </UserContextProvider>
);

async function signIn() {
  const { result } = await renderHook(
    () => ({
      list: useGetReservations(),
      booking: useGetReservation(),
      shared: useGetReservation({ bookingReference: '41250002' }),
      whole: useGetReservation({ includeMeta: false }),
      park: useCurrentPark(),
      user: useUserUpdater(),
    }),
    { wrapper },
  );
  await act(async () => result.current.user.setUUID('u-anna'));
  return result;
}

test.each([
  ['can’t be loaded', {}],
  ['comes back incomplete', { reservation: { bookingReference: '41250001', parkCode: null } }],
])('returns the fields from the list of bookings when the booking itself %s', async (_, answer) => {
  answers = { reservations: [listed], ...answer };
  const result = await signIn();
  await waitFor(() => expect(result.current.booking.isError).toBe(true));
  expect(result.current.booking.data).toEqual(listed);
  // `whole` leaves out the incomplete booking, because forms would treat its missing fields as
  // empty.
  expect(result.current.whole.data).toBeUndefined();
});

test.each([
  ['the park of the booking', { reservations: [listed] }, 'PKA'],
  ['the selected park for a guest without bookings', { reservations: [] }, 'PKB'],
  ['unknown while the bookings can’t be loaded', {}, undefined],
])('the current park is %s', async (_, answer, parkCode) => {
  client.setQueryData(['getparks', { cultureCode: '' }], [{ id: 'PKA' }, { id: 'PKB' }]);
  answers = answer;
  const result = await signIn();
  await waitFor(() => expect(result.current.list.isFetched).toBe(true));
  expect(result.current.park).toEqual({ parkCode });
});

test('keeps the bookings of the previous language until the new ones are loaded', async () => {
  answers = {};
  const key = { token: 'u-anna', brand: 'TVK', languageCode: 'de' };
  const whole = { ...listed, type: 'FULL', totalGuests: 3 };
  client.setQueryData(['getreservationsets', { ...key, metaReservations: '41250002' }], {
    activeBookings: [{ ...listed, bookingReference: '41250002', type: 'META' }, listed],
    pastBookings: [],
    cancelledBookings: [],
  });
  const recordKey = { ...key, bookingReference: '41250001' };
  const before = { ...whole, totalGuests: 2 };
  client.setQueryData(['getreservation', { ...recordKey, languageCode: 'fr' }], before, {
    updatedAt: 1,
  });
  client.setQueryData(['getreservation', recordKey], whole);
  const result = await signIn();
  await waitFor(() => expect(result.current.list.isError).toBe(true));
  expect(result.current.list.data?.activeBookings).toEqual([listed]);
  expect(result.current.booking.data).toEqual(whole);
});

test('keeps a long booking until its departure day while the app stays closed', async () => {
  const stay = { ...listed, departureDate: now + 20 * DAY };
  answers = { reservations: [stay], reservation: stay };
  const { writeNow, stop } = persistQueryCache(client);
  const result = await signIn();
  await waitFor(() => expect(result.current.whole.isSuccess).toBe(true));
  writeNow();
  stop();

  // Starts the app again on the morning of the departure day.
  const clock = jest.spyOn(Date, 'now').mockReturnValue((now + 20.4 * DAY) * 1000);
  client = new QueryClient();
  restoreQueryCache(client);
  clock.mockRestore();
  const known = client.getQueryCache().getAll();
  expect(known.map(({ queryKey: [name] }) => name).sort()).toEqual([
    'getreservation',
    'getreservationsets',
  ]);
});

test('returns a past booking when the phone is offline', async () => {
  const over = { ...listed, bookingReference: '41250002', departureDate: now - 2 * DAY };
  client.setQueryData(
    [
      'getreservationsets',
      { token: 'u-anna', brand: 'TVK', languageCode: 'nl', metaReservations: '' },
    ],
    { activeBookings: [], pastBookings: [over], cancelledBookings: [] },
  );
  onlineManager.setOnline(false);
  const { current } = await signIn();
  onlineManager.setOnline(true);
  expect(current.shared.data).toEqual(over);
});

const shared = { bookingReference: '41250002', arrivalDate: now - DAY, departureDate: now + DAY };

test.each([
  ['valid', { ...shared, parkCode: 'PKB', status: 'ARRIVED' }, '41250002'],
  ['cancelled', { ...shared, parkCode: 'PKB', status: 'CANCELLED' }, '41250001'],
  ['checked out', { ...shared, parkCode: 'PKB', status: 'DEPARTED' }, '41250001'],
  ['unknown to the service', null, '41250001'],
])(
  'a shared booking is the current one only while it is valid: %s',
  async (_, reservationMeta, current) => {
    storage.set(META_RESERVATIONS_KEY, JSON.stringify([shared]));
    // Puts the shared booking into the cache, as if an earlier start of the app had loaded it.
    client.setQueryData(
      [
        'getreservation',
        { token: '', brand: 'TVK', languageCode: 'nl', bookingReference: '41250002' },
      ],
      { ...shared, parkCode: 'PKB', type: 'META' },
      { updatedAt: 1 },
    );
    answers = {
      reservations: [listed],
      reservation: { ...listed, totalGuests: 3 },
      reservationMeta,
    };
    const result = await signIn();
    await waitFor(() => expect(result.current.shared.isFetched).toBe(true));
    await waitFor(() => expect(result.current.booking.data?.bookingReference).toBe(current));
    expect(result.current.list.data?.activeBookings).toHaveLength(2);
  },
);

test.each([
  ['11:59', 'the last'],
  ['12:00', 'the next'],
])('on the day of a move at %s, the current booking is %s one', async (time, expected) => {
  const moment = atParkTime(now, time);
  const clock = jest.spyOn(Date, 'now').mockReturnValue(moment * 1000);
  storage.remove(META_RESERVATIONS_KEY);
  const stay = (name: string, from: number, to: number) => ({
    ...listed,
    bookingReference: name,
    arrivalDate: startOfParkDay(now, from),
    departureDate: startOfParkDay(now, to),
  });
  answers = { reservations: [stay('the last', -7, 0), stay('the next', 0, 7)] };
  const result = await signIn();
  await waitFor(() => expect(result.current.booking.data?.bookingReference).toBe(expected));
  clock.mockRestore();
});
