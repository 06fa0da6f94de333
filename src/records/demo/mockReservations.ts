import { getCurrentUnix } from '@/core/clock';
import { addHours, startOfParkDay } from '@/i18n/dates';
import type { ReservationRecord } from '@/records/reservationRecord';

/** Returns the start of a day at the parks, in unix seconds. 0 is today and 1 is tomorrow. */
const day = (days: number) => startOfParkDay(getCurrentUnix(), days);
const today = day(0);
const afternoon = addHours(today, 16);
const DEPARTURE_GIVEN = 1655725968;

const address = {
  streetName: 'Teststreet',
  houseNumber: '1',
  houseNumberExtension: null,
  postalCode: '1111AA',
  city: 'Testcity',
  country: { code: 'NL', name: null },
};

const companions = (first: string, second: string) =>
  [
    { firstName: first, gender: 2 },
    { firstName: second, gender: 1 },
  ].map(person => ({
    ...person,
    isComplete: true,
    sequenceNumber: 0,
    lastName: 'Tovema',
    address,
  }));
const pairA = companions('Noor', 'Daan');
const pairB = companions('Lotte', 'Bram');
const pairC = companions('Femke', 'Joris');

const tasks = (open: boolean) => ({
  needsArrivalTime: open,
  needsCompanyRegistration: open,
  needsToPay: false,
});

/**
 * Creates a mock booking with all fields that a demo build shows. A shared booking has fewer
 * fields.
 */
const full = (own: object) =>
  ({
    status: 'BOOKED',
    unitTypeIndicator: 'BUNGALOW',
    lockType: 'SaltoNeo',
    smartlockAvailability: 'available',
    unitCodeIsPreference: false,
    seamlessEnabled: true,
    holidayStarted: false,
    departureDate: day(16),
    accommodationReadyDateTime: afternoon,
    arrivalTime: {},
    currency: 'EUR',
    bookingFee: 200,
    pendingPayment: 0,
    numberOfNights: 5,
    totalGuests: 3,
    needsCompanyRegistration: false,
    idType: 'RIJB',
    iceName: 'Testnaam ICE',
    icePhoneNumber: '06123456789',
    mainTenant: {
      firstName: 'Demo',
      lastName: 'Tovema',
      email: 'demo@example.org',
      isComplete: true,
      gender: 0,
      sequenceNumber: 0,
      address,
    },
    ...own,
  }) as unknown as ReservationRecord;

const shared = (own: Partial<ReservationRecord>): ReservationRecord => ({
  type: 'META',
  holidayStarted: true,
  accommodationReadyDateTime: today,
  unitTypeIndicator: 'BUNGALOW',
  lockType: 'SaltoNeo',
  smartlockAvailability: 'available',
  accommodationCode: '4C',
  unitCode: '1',
  unitCodeIsPreference: false,
  seamlessEnabled: true,
  status: 'ARRIVED',
  ...own,
});

const features = { checkoutNow: true, extras: true, shareKey: true, wishingTree: true };

export const MOCK_RES: ReservationRecord[] = [
  shared({
    bookingReference: '444444444',
    parkCode: 'PKD',
    arrivalDate: today,
    departureDate: day(3),
  }),
  full({
    bookingReference: '111111111',
    parkCode: 'PKA',
    accommodationCode: '4B',
    unitCode: '316',
    arrivalDate: today,
    checklist: tasks(false),
    featuresEnabled: features,
    isOwner: false,
    travelCompanions: pairA,
    accommodationReadyCommunicationDateTime: afternoon,
    expectedDepartureDate: DEPARTURE_GIVEN,
  }),
  full({
    bookingReference: '222222222',
    combiReference: 'ABC',
    parkCode: 'PKD',
    accommodationCode: '4B',
    unitCode: '2',
    arrivalDate: day(2),
    checklist: tasks(true),
    featuresEnabled: { ...features, checkoutNow: false },
    isOwner: true,
    travelCompanions: pairB,
    accommodationReadyCommunicationDateTime: afternoon,
    expectedDepartureDate: DEPARTURE_GIVEN,
  }),
  full({
    bookingReference: '989898',
    parkCode: 'PKA',
    accommodationCode: '4B',
    unitCode: '14',
    arrivalDate: day(2),
    checklist: tasks(false),
    featuresEnabled: features,
    isOwner: false,
    travelCompanions: pairA,
    expectedDepartureDate: DEPARTURE_GIVEN,
  }),
  full({
    bookingReference: '333333333',
    combiReference: 'ABC',
    parkCode: 'PKD',
    accommodationCode: '4C',
    unitCode: '3',
    arrivalDate: today,
    checklist: tasks(true),
    featuresEnabled: features,
    isOwner: false,
    travelCompanions: pairC,
  }),
];

/** Mock bookings that the debug menu can add as shared bookings. */
export const META_RES: ReservationRecord[] = [
  shared({
    bookingReference: '555555',
    parkCode: 'PKD',
    arrivalDate: day(-4),
    departureDate: today,
  }),
  shared({
    bookingReference: '777777',
    parkCode: 'PKB',
    arrivalDate: day(-34),
    departureDate: day(-29),
  }),
];
