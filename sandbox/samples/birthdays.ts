/*
 * Supplies two guests and a current stay for each, so that a birthday falls within a holiday on
 * whatever day the samples are built. Passing 0 to `born` replaces the default of 100 days since
 * the last birthday, so Mila turns 36 today.
 */
import { born } from './dates.ts';
import type { Guest } from './guests.ts';
import { address } from './people.ts';
import { type Booking, stay } from './stay.ts';

/** Returns guests who always have their birthday today. */
export const guestsWithBirthday = (): Guest[] => [
  {
    id: 'u-mila',
    email: 'mila@example.org',
    password: 'welcome-Mila1',
    verified: true,
    about: 'Has her birthday today, on holiday.',
    gender: 2,
    birthdate: born(36, 0),
    firstName: 'Mila',
    middleName: null,
    lastName: 'Visser',
    address: address('Wilgenpad 6', '9718 JK', 'Groningen', 'NL'),
    phone: '+31999555130',
  },
  {
    id: 'u-nils',
    email: 'nils@example.org',
    password: 'welcome-Nils1',
    verified: true,
    about: 'Has his birthday today, at Orlimont Resort.',
    gender: 1,
    birthdate: born(32, 0),
    firstName: 'Nils',
    middleName: null,
    lastName: 'Brandt',
    address: address('Deichstraße 21', '20459', 'Hamburg', 'DE'),
    phone: '+4917604069030',
  },
];

/**
 * Looks the guests up by the ids above. Both stays began yesterday and last four nights, so they
 * end in three days and today falls inside them.
 */
export const staysWithBirthday = (guest: (id: string) => Guest): Booking[] => [
  stay({
    reference: '41250061',
    guest: guest('u-mila'),
    park: 'PKA',
    accommodation: '4B',
    unit: '16',
    lock: 'SaltoNeo',
    arrival: -1,
    nights: 4,
    status: 'ARRIVED',
  }),
  stay({
    reference: '41250062',
    guest: guest('u-nils'),
    park: 'ORX',
    accommodation: 'OR4',
    unit: '22',
    lock: 'SaltoNeo',
    arrival: -1,
    nights: 4,
    status: 'ARRIVED',
  }),
];
