import type { ReservationRecord } from '@/records/reservationRecord';
import {
  checkCompanion,
  getAddressChoices,
  getBirthBounds,
  getInitialForm,
  toRequest,
} from './companionForm';

const at = (streetName: string) => ({
  streetName,
  houseNumber: '1',
  houseNumberExtension: null,
  postalCode: '1000 AA',
  city: 'Ede',
  country: { code: 'NL', name: 'Nederland' },
});
const person = (firstName: string, street: string | null, sequenceNumber: number) => ({
  firstName,
  lastName: 'Maas',
  birthdate: 0,
  sequenceNumber,
  relationNumber: firstName,
  address: street && at(street),
});

/**
 * Booking that Hugo has made for Iris, the lead guest. Paul and Ruth both live in Parklaan, so the
 * form must offer their address only once. The last companion has no details yet.
 */
const reservation = {
  contractRelation: person('Hugo', 'Singel', 0),
  mainTenant: person('Iris', 'Kerkstraat', 1),
  travelCompanions: [
    person('Paul', 'Parklaan', 2),
    person('Ruth', 'Parklaan', 3),
    person('', null, 4),
  ],
} as unknown as ReservationRecord;

const companion = (index: number) => ({ index, isContactPerson: false });
const contact = { index: 1, isContactPerson: true };

const offered = (subject: typeof contact, change: object = {}) =>
  getAddressChoices(reservation, subject, {
    ...getInitialForm(reservation, subject),
    ...change,
  }).map(({ address, fullName, custom }) => `${address.streetName} ${custom ? 'own' : fullName}`);

test.each([
  ['each address once', companion(4), {}, ['Kerkstraat Iris Maas', 'Parklaan Paul Maas']],
  ['the companion’s own address last', companion(2), {}, ['Kerkstraat Iris Maas', 'Parklaan own']],
  [
    'the lead guest’s own address last',
    contact,
    {},
    ['Singel Hugo Maas', 'Parklaan Paul Maas', 'Kerkstraat own'],
  ],
  [
    'an entered address instead of the replaced one',
    companion(2),
    { customAddress: at('Dam'), updatedAddress: at('Parklaan') },
    ['Kerkstraat Iris Maas', 'Dam own'],
  ],
  [
    'an entered address in the same street as another one',
    companion(4),
    { customAddress: { ...at('Kerkstraat'), houseNumber: '3' } },
    ['Kerkstraat Iris Maas', 'Parklaan Paul Maas', 'Kerkstraat own'],
  ],
  [
    'an entered address only once if it is the lead guest’s',
    companion(4),
    { customAddress: at('Kerkstraat') },
    ['Kerkstraat Iris Maas', 'Parklaan Paul Maas'],
  ],
])('the form for a person in the travel party offers %s', (_, subject, change, expected) => {
  expect(offered(subject, change)).toEqual(expected);
});

test('a companion who was born on 1 January 1970 can be saved', () => {
  const form = getInitialForm(reservation, companion(2));
  expect(Object.values(checkCompanion(form, form.address))).not.toContain(false);
  expect(toRequest('41250033', 2, form, at('Dam')).guest.birthDate).toBe(0);
});

test('the birth date is saved without a time of day, even if an earlier version of the app has saved one', () => {
  const birthdate = Date.parse('2001-03-05T21:30Z') / 1000;
  const paul = { ...person('Paul', null, 2), birthdate };
  const booking = { ...reservation, travelCompanions: [paul] } as unknown as ReservationRecord;
  const form = getInitialForm(booking, companion(2));
  const { birthDate } = toRequest('41250033', 2, form, at('Dam')).guest;
  expect(birthDate).toBe(Date.parse('2001-03-05T00:00Z') / 1000);
});

test('fields that the guest hasn’t changed are saved unchanged', () => {
  const known = { gender: 2, middleName: 'van', phone: '+31612345678', email: 'paul@example.org' };
  const address = { ...at('Parklaan'), houseNumberExtension: 'b' };
  const paul = { ...person('Paul', null, 2), ...known, address };
  const booking = { ...reservation, travelCompanions: [paul] } as unknown as ReservationRecord;
  const form = getInitialForm(booking, companion(2));
  expect(toRequest('41250033', 2, form, form.address as typeof address)).toEqual({
    bookingReference: '41250033',
    guest: {
      gender: 2,
      firstName: 'Paul',
      middleName: 'van',
      lastName: 'Maas',
      birthDate: 0,
      phone: '+31612345678',
      emailAddress: 'paul@example.org',
      sequenceNumber: 2,
      address: {
        street: 'Parklaan',
        houseNumberString: '1',
        houseNumberExtension: 'b',
        postalCode: '1000 AA',
        city: 'Ede',
        countryCode: 'NL',
      },
    },
  });
});

test.each([
  ['a phone number with letters', { phone: '06 call me' }, at('Dam'), ['phone']],
  ['an empty last name', { lastName: '' }, at('Dam'), ['lastName']],
  ['an empty first name', { firstName: '' }, at('Dam'), ['firstName']],
  ['an empty birth date', { birthDate: '' }, at('Dam'), ['birthDate']],
  ['an address without a number', {}, { ...at('Dam'), houseNumber: '' }, ['address']],
  ['an address without a street', {}, at(''), ['address']],
  ['an address without a postal code', {}, { ...at('Dam'), postalCode: '' }, ['address']],
  ['an address without a town', {}, { ...at('Dam'), city: '' }, ['address']],
  ['an address without a country', {}, { ...at('Dam'), country: null }, ['address']],
  ['no address', {}, undefined, ['address']],
])('a companion with %s can’t be saved', (_, change, address, wrong) => {
  const form = { ...getInitialForm(reservation, companion(2)), ...change };
  const found = Object.entries(checkCompanion(form, address)).filter(([, isRight]) => !isRight);
  expect(found.map(([name]) => name)).toEqual(wrong);
});

test('the limits of the birth date depend on the age category and the arrival', () => {
  const noon = (date: string) => Date.parse(`${date}T12:00Z`) / 1000;
  expect(getBirthBounds(noon('2025-07-01'), { minAge: 3, maxAge: 12 })).toEqual({
    earliest: noon('2012-07-02'),
    latest: noon('2022-07-01'),
  });
});
