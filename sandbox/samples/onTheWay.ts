/*
 * Supplies four sample guests and the six bookings that belong to them. The guest ids join the two
 * functions: staysOnTheWay asks its lookup for ids such as 'u-ida', so that lookup has to know the
 * guests from guestsOnTheWay. Arrivals are given as days from today instead of fixed dates.
 */
import { born } from './dates.ts';
import type { Guest } from './guests.ts';
import { address } from './people.ts';
import { type Booking, type OpenTask, stay } from './stay.ts';

const phone = '+31999555120';

/**
 * Guests at different steps of their stay. Each of them sees a different banner above the app's
 * tabs.
 */
export const guestsOnTheWay = (): Guest[] => [
  {
    id: 'u-ida',
    email: 'ida@example.org',
    password: 'welcome-Ida1',
    verified: true,
    about: 'Leaves today: tidies up and checks out.',
    gender: 2,
    birthdate: born(47),
    firstName: 'Ida',
    middleName: null,
    lastName: 'Mulder',
    address: address('Beukenlaan 9', '5616 VC', 'Eindhoven', 'NL'),
    phone,
  },
  {
    id: 'u-jonas',
    email: 'jonas@example.org',
    password: 'welcome-Jonas1',
    verified: true,
    about: 'Camps from today. Checks in after 13:00.',
    gender: 1,
    birthdate: born(33),
    firstName: 'Jonas',
    middleName: null,
    lastName: 'Weber',
    address: address('Bergstraße 4', '45468', 'Mülheim', 'DE'),
    phone,
  },
  {
    id: 'u-karin',
    email: 'karin@example.org',
    password: 'welcome-Karin1',
    verified: true,
    about: 'Two houses booked together. One is prepared.',
    gender: 2,
    birthdate: born(58),
    firstName: 'Karin',
    middleName: null,
    lastName: 'Holm',
    address: address('Strandgade 20', '1401', 'København', 'DK'),
    phone,
  },
  {
    id: 'u-lars',
    email: 'lars@example.org',
    password: 'welcome-Lars1',
    verified: true,
    about: 'Two bookings for the same days. One is prepared.',
    gender: 1,
    birthdate: born(44),
    firstName: 'Lars',
    middleName: null,
    lastName: 'Meyer',
    address: address('Lindenweg 11', '26122', 'Oldenburg', 'DE'),
    phone,
  },
];

/**
 * Looks up each guest once, so the two bookings of a pair are built from the same guest object.
 */
export function staysOnTheWay(guest: (id: string) => Guest): Booking[] {
  const house = { park: 'PKA', accommodation: '4B', lock: 'SaltoNeo' } as const;
  // The combination code is what marks the two houses as booked together.
  const together = { ...house, guest: guest('u-karin'), combination: 'C4126', arrival: 0 };
  // Has no combination: same guest and same days, but two separate bookings.
  const apart = { ...house, guest: guest('u-lars'), arrival: 3, nights: 4 };
  // Goes to one booking of each pair. The booking without open tasks is the prepared one.
  const open: OpenTask[] = ['arrival-time', 'emergency-contact'];
  // Arrival plus nights gives the day of departure. For the first stay that is -4 + 4 = 0, so it
  // ends today.
  return [
    stay({
      ...house,
      reference: '41250041',
      guest: guest('u-ida'),
      unit: '18',
      arrival: -4,
      nights: 4,
      status: 'ARRIVED',
    }),
    stay({
      reference: '41250042',
      guest: guest('u-jonas'),
      park: 'PKA',
      accommodation: 'Comfort',
      unit: '14',
      camping: true,
      arrival: 0,
      nights: 5,
    }),
    stay({ ...together, reference: '41250043', unit: '51', nights: 3, open }),
    stay({ ...together, reference: '41250044', unit: '52', nights: 3 }),
    stay({ ...apart, reference: '41250045', unit: '61' }),
    stay({ ...apart, reference: '41250046', unit: '62', open }),
  ];
}
