import { born } from './dates.ts';
import type { Guest } from './guests.ts';
import { address, type Person } from './people.ts';
import { type Booking, stay } from './stay.ts';

const ruth: Person = {
  gender: 2,
  birthdate: born(71),
  firstName: 'Ruth',
  middleName: null,
  lastName: 'Maas',
  address: address('Singel 81', '1012 VE', 'Amsterdam', 'NL'),
  email: 'ruth@example.org',
  phone: '+31999555107',
};
/**
 * Companion who was born on 1 January 1970. This birth date is 0, which must not count as missing.
 */
const paul: Person = {
  ...ruth,
  gender: 1,
  birthdate: 0,
  firstName: 'Paul',
  lastName: 'Bos',
  address: address('Parklaan 5', '3016 BA', 'Rotterdam', 'NL'),
  email: 'paul@example.org',
  phone: null,
};
const iris: Person = {
  ...paul,
  gender: 2,
  birthdate: born(44),
  firstName: 'Iris',
  lastName: 'Maas',
  address: address('Kerkstraat 2', '6811 DM', 'Arnhem', 'NL'),
  email: 'iris@example.org',
};
/** Companion without any details yet. */
const grandchild: Person = {
  gender: null,
  birthdate: null,
  firstName: '',
  middleName: null,
  lastName: '',
  address: null,
  email: null,
  phone: null,
};

/** Returns a guest's bookings in as many different states as possible. */
export function everyKind(guest: Guest): Booking[] {
  const house = { guest, park: 'PKA', accommodation: '4B' } as const;
  return [
    stay({ ...house, reference: '41250031', unit: '13', arrival: -5, nights: 4, status: null }),
    // Booking of a guest who has checked out this morning.
    stay({
      ...house,
      reference: '41250032',
      unit: '14',
      lock: 'SaltoNeo',
      arrival: -3,
      nights: 3,
      status: 'DEPARTED',
    }),
    // Booking for another person, Iris, who is the lead guest. One companion arrives later, and the
    // guest gets money back.
    stay({
      ...house,
      reference: '41250033',
      unit: '43',
      preference: true,
      lock: 'FacilitiesOnly',
      arrival: 3,
      nights: 5,
      contact: iris,
      company: [ruth, { ...paul, joinsAfter: 2 }],
      due: -45,
    }),
    // Booking whose only open task is the emergency contact.
    stay({
      guest,
      reference: '41250034',
      park: 'PKA',
      accommodation: 'Comfort',
      unit: '22',
      preference: true,
      camping: true,
      arrival: 5,
      nights: 2,
      company: [ruth],
      open: ['emergency-contact'],
    }),
    // Booking with two open tasks, and without a status.
    stay({
      ...house,
      reference: '41250035',
      park: 'PKC',
      accommodation: 'HM4',
      unit: '9',
      lock: 'SaltoWallReader',
      arrival: 8,
      nights: 4,
      status: null,
      company: [paul],
      due: 80,
      open: ['arrival-time'],
    }),
    // Provisional booking with three open tasks, and without an accommodation number.
    stay({
      ...house,
      reference: '41250036',
      accommodation: '4C',
      unit: null,
      lock: 'SaltoOne',
      arrival: 12,
      nights: 7,
      status: 'PROVISIONAL',
      company: [ruth, paul, grandchild, grandchild],
      due: 412,
      open: ['arrival-time'],
    }),
  ];
}
