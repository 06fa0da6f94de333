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
/** Born in the first second that a computer knows. */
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
/** Of whom nobody has filled in anything yet. */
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

/** Stays that differ in all that the app tells apart, from the last one to the one after next. */
export function everyKind(guest: Guest): Booking[] {
  const house = { guest, park: 'PKA', accommodation: '4B' } as const;
  return [
    // Left yesterday, and the service has lost its status.
    stay({ ...house, reference: '41250031', unit: '13', arrival: -5, nights: 4, status: null }),
    // Checked out this morning.
    stay({
      ...house,
      reference: '41250032',
      unit: '14',
      lock: 'SaltoNeo',
      arrival: -3,
      nights: 3,
      status: 'DEPARTED',
    }),
    // Booked for a daughter, who is the contact person. One of them comes later. Gets money back.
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
    // One task before the check-in: the emergency contact.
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
    // Two tasks, and no status.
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
    // Three tasks, and not confirmed yet.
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
