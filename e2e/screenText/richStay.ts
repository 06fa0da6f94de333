/*
 * Assembles two bookings and their guest from shared pieces. `stay` is spread first into both
 * bookings and into each companion, so that a later field can replace its dates, as the fourth
 * companion does. The companions get the sequence numbers 2 to 5 from their position in the list,
 * so their order matters. Times go through `at`, which fixes the offset of Amsterdam in summer, so
 * they don't depend on the time zone of the computer. Birthdates are midnight in UTC, and
 * `Date.UTC` counts months from 0: month 5 is June.
 */
import { at } from '../screenText.ts';

/**
 * The main tenant uses this address unchanged. The first companion and the contract relation
 * spread it and replace a few fields: "14 bis" becomes "3 ter" in Roubaix for the companion, whose
 * street, postal code and country stay the same.
 */
const address = {
  streetName: 'Rue de l’Église',
  houseNumber: '14',
  houseNumberExtension: 'bis',
  postalCode: '59000',
  city: 'Lille',
  country: { code: 'FR', name: 'France' },
};
/**
 * Lasts 17 nights, 14 of them up to 30 June and 3 more up to 3 July. `numberOfNights` in the first
 * booking repeats this number, so both have to change together.
 */
const stay = { arrivalDate: at('2027-06-16 00:00'), departureDate: at('2027-07-03 00:00') };

/**
 * Four companions in four different age categories. Two of them have their birthday today. The last
 * one arrives later and leaves earlier than the others.
 */
const travelCompanions = [
  {
    firstName: 'Jean-Luc',
    middleName: 'van der',
    lastName: 'Berg Holm',
    gender: 1,
    birthdate: Date.UTC(1961, 1, 28) / 1000,
    phone: '+33199000011',
    email: 'jean-luc@example.org',
    address: { ...address, houseNumber: '3', houseNumberExtension: 'ter', city: 'Roubaix' },
    ageCategory: 'ADULT',
    minAge: 18,
  },
  {
    firstName: 'Zoé',
    lastName: 'Holm',
    birthdate: Date.UTC(2020, 5, 16) / 1000,
    ageCategory: 'CHILD',
    minAge: 3,
    maxAge: 12,
  },
  {
    firstName: 'Léo',
    middleName: 'de',
    lastName: 'Witt',
    birthdate: Date.UTC(2026, 5, 16) / 1000,
    ageCategory: 'BABY',
    minAge: 0,
    maxAge: 1,
  },
  { firstName: 'Rex', ageCategory: 'PET', minAge: 2, maxAge: 5 },
].map((person, index) => ({
  ...stay,
  sequenceNumber: index + 2,
  isComplete: index % 2 === 0,
  ...person,
  ...(index === 3 && {
    arrivalDate: at('2027-06-30 00:00'),
    departureDate: at('2027-07-01 00:00'),
  }),
}));

/**
 * Shared by both extras of the first booking. These differ in their counts: one has 1 piece, 1
 * night and 1 person, the other 3, 2 and 4, so singular and plural texts both occur.
 */
const extra = { description: 'Tout compris.', image: '/pictures/wood.jpg' };

/**
 * Two bookings of the same guest, both from June to July. The first one has all details that the
 * backend service can return.
 */
const bookings = {
  '41250043': {
    ...stay,
    parkCode: 'PKB',
    unitCode: '51a',
    keyGuests: [{ id: '1', firstName: 'Jean-Luc', middleName: 'van der', lastName: 'Berg Holm' }],
    unitCodeIsPreference: true,
    accommodationCode: 'DZ4',
    lockType: 'SaltoOne',
    status: 'ARRIVED',
    holidayStarted: true,
    smartlockAvailability: 'available',
    numberOfNights: 17,
    arrivalTime: {
      time: at('2027-06-16 23:30'),
      timeTill: at('2027-06-17 00:30'),
      prefix: 'NONE',
    },
    accommodationReadyDateTime: at('2027-06-16 13:15'),
    accommodationReadyCommunicationDateTime: at('2027-06-16 15:45'),
    accommodationShouldLeaveDateTime: at('2027-07-03 10:15'),
    accommodationLeaveDateTime: at('2027-07-03 12:40'),
    facilitiesAccessStartDateTime: at('2027-06-16 09:05'),
    facilitiesAccessEndDateTime: at('2027-07-03 21:50'),
    expectedDepartureDate: at('2027-07-03 08:30'),
    currency: 'DKK',
    pendingPayment: 1234.56,
    pendingPaymentUrl: 'https://zahlen.example/43',
    bookingFee: 19.95,
    checklist: { needsToPay: true, needsCompanyRegistration: true, needsArrivalTime: false },
    totalGuests: 6,
    mainTenant: {
      firstName: 'Anne Marie',
      middleName: 'van den',
      lastName: 'Berg-Holm',
      relationNumber: 'R-1',
      phone: '+33199000012',
      phone2: '+33199000013',
      address,
    },
    contractRelation: {
      firstName: 'Odile',
      middleName: 'du',
      lastName: 'Pont',
      relationNumber: 'R-2',
      address: { ...address, streetName: 'Quai Nord', houseNumber: '7', houseNumberExtension: 'C' },
    },
    travelCompanions,
    iceName: 'Marie-Claire du Bois',
    icePhoneNumber: '+33199000014',
    extras: [
      { ...extra, productId: 'one', title: 'Panier', pieces: 1, nights: 1, people: 1, amount: 9.5 },
      { ...extra, productId: 'all', title: 'Vélo', pieces: 3, nights: 2, people: 4, amount: 0.99 },
    ],
  },
  '41250044': {
    ...stay,
    parkCode: 'PKB',
    unitCode: '22',
    accommodationCode: 'Zelt',
    unitCodeIsPreference: true,
    unitTypeIndicator: 'CAMPING',
    lockType: 'FacilitiesOnly',
    isOwner: true,
    status: 'ARRIVED',
    holidayStarted: true,
  },
};

/** Changes to the sandbox's sample data: the two bookings, and the name of their guest. */
export const richStay = {
  bookings,
  guests: { 'karin@example.org': { firstName: 'Karin Anna', middleName: 'von der', gender: 1 } },
};
