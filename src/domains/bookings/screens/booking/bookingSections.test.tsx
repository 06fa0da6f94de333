import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import type { ReservationRecord } from '@/records/reservationRecord';
import type { ListItem } from '@/ui/lists/ListItem';
import { BookingSections } from './BookingSections';

const house = {
  type: 'FULL',
  status: 'ARRIVED',
  holidayStarted: true,
  departureDate: Math.floor(Date.now() / 1000),
  lockType: 'SaltoNeo',
  // The payment is missing. It doesn't block the digital key, because the guest has checked in.
  checklist: { needsToPay: true },
  iceName: 'Marijke',
  travelCompanions: [{ firstName: 'Ben' }],
  featuresEnabled: { shareKey: true, checkIn: { manual: true } },
} as ReservationRecord;
const mockFirst = { ...house, bookingReference: 'first', parkCode: 'PKA' };
const mockSecond = { ...house, bookingReference: 'second', parkCode: 'PKB' };
const mockRows: ListItem[] = [];

// Keeps `afterFirstScreen` from loading all other screens in this test.
jest.mock('@/platform/firstScreen', () => ({
  firstScreen: Promise.resolve(),
  afterFirstScreen() {},
}));
jest.mock('@/records/reservation', () => ({
  useGetReservation: ({ bookingReference = '' } = {}) => ({
    data: bookingReference === 'second' ? mockSecond : mockFirst,
  }),
}));
jest.mock('@/records/park', () => ({
  useGetPark: () => ({ data: { digitalCleaningTasks: ['beds'] } }),
}));
jest.mock('@/records/unitTypes', () => ({
  useUnitType: () => ({ unitType: { images: ['house.jpg'] } }),
}));
jest.mock('@/ui/lists/ListItems', () => ({
  ListItems({ items }: { items: ListItem[] }) {
    mockRows.push(...items);
    return null;
  },
}));

/** Returns the id of a row, and the booking and park that its screen or bottom sheet receives. */
function subjectOf({ id, navigateParams, bottomSheet }: ListItem) {
  const sheet = bottomSheet?.component as (() => ReactElement<object>) | undefined;
  const params: { bookingReference?: string; parkCode?: string } =
    navigateParams ?? sheet?.().props ?? {};
  return [id, [params.bookingReference, params.parkCode].filter(Boolean).join(' at ')];
}

test('all rows on the screen of the second booking refer to that booking', async () => {
  await render(
    <QueryClientProvider client={new QueryClient()}>
      <BookingSections reservation={mockSecond} />
    </QueryClientProvider>,
  );
  expect(Object.fromEntries(mockRows.map(subjectOf))).toEqual({
    'travel-company': 'second',
    ice: 'second',
    'arrival-time': 'second',
    payment: '',
    'checkin-now': 'second',
    'departure-time': 'second',
    'checkout-now': 'second',
    accommodation: 'second',
    'route-acco': '',
    'report-damage': 'second',
    'contact-reception': 'PKB',
    'key-share': 'second',
    'key-instructions': 'second at PKB',
    'key-issue': 'second at PKB',
  });
});
