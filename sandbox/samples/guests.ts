/*
 * Gathers the sample people who have an account. Each call of `guests` builds new objects and
 * works out the birth dates from today, so ages stay the same from year to year: `born(41)` is 41
 * years and 100 days ago. Guests from the other samples follow at the end of the same list.
 * Bookings refer to a guest by id, so an id that changes here must change there too, and ids must
 * not repeat, because the lookup in `bookings` takes the first match.
 */
import { guestsAtChristmas } from './atChristmas.ts';
import { guestsWithBirthday } from './birthdays.ts';
import { born } from './dates.ts';
import { guestsOnTheWay } from './onTheWay.ts';
import { address, type Person } from './people.ts';

/**
 * Adds an account to a person. Address and phone may still be null, as they are for Eva.
 */
export interface Guest extends Person {
  /**
   * Key by which stays find their guest, such as `u-anna`. The ids here are the first name in
   * lower case after `u-`.
   */
  id: string;
  /**
   * Narrows the field of `Person`, where it can be null: a companion may lack an email address,
   * but a guest must have one.
   */
  email: string;
  /**
   * Anna's holds a double quote and a backslash, so code that writes a password into JSON must
   * escape it.
   */
  password: string;
  /** True after the guest has confirmed the email address. */
  verified: boolean;
  /** Description that the control panel shows beside the guest's name. */
  about: string;
}

/** Returns all sample guests. The first one is Anna, whose booking still has all its tasks open. */
export const guests = (): Guest[] => [
  {
    id: 'u-anna',
    email: 'anna@example.org',
    password: 'Pa"ss\\w0rd1',
    verified: true,
    about: 'Arrives today. Every task is still open.',
    gender: 2,
    birthdate: born(41),
    firstName: 'Anna',
    middleName: 'de',
    lastName: 'Vries',
    address: address('Lindelaan 14 a', '3511 KB', 'Utrecht', 'NL'),
    phone: '+31999555101',
  },
  {
    id: 'u-bob',
    email: 'bob@example.org',
    password: 'welcome-Bob1',
    verified: true,
    about: 'Camps from tomorrow. All tasks done.',
    gender: 1,
    birthdate: born(35),
    firstName: 'Bob',
    middleName: null,
    lastName: 'Jansen',
    address: address('Havenstraat 3', '8911 CD', 'Leeuwarden', 'NL'),
    phone: '+31999555102',
  },
  {
    id: 'u-carla',
    email: 'carla@example.org',
    password: 'welcome-Carla1',
    verified: true,
    about: 'Many bookings: now, soon, past, cancelled.',
    gender: 2,
    birthdate: born(52),
    firstName: 'Carla',
    middleName: null,
    lastName: 'Nowak',
    address: address('Gartenweg 28', '48143', 'Münster', 'DE'),
    phone: '+4917604069010',
  },
  {
    id: 'u-dirk',
    email: 'dirk@example.org',
    password: 'welcome-Dirk1',
    verified: true,
    about: 'Has no booking. Can add 41250099.',
    gender: 1,
    birthdate: born(29),
    firstName: 'Dirk',
    middleName: null,
    lastName: 'Smit',
    address: address('Molenweg 7', '7411 GH', 'Deventer', 'NL'),
    phone: '+31999555104',
  },
  {
    id: 'u-eva',
    email: 'eva@example.org',
    password: 'welcome-Eva1',
    verified: false,
    about: 'Still has to confirm the e-mail address.',
    gender: 2,
    birthdate: born(24),
    firstName: 'Eva',
    middleName: null,
    lastName: 'Bakker',
    address: null,
    phone: null,
  },
  {
    id: 'u-finn',
    email: 'finn@example.org',
    password: 'welcome-Finn1',
    verified: true,
    about: 'At Orlimont Resort until tomorrow.',
    gender: 1,
    birthdate: born(46),
    firstName: 'Finn',
    middleName: null,
    lastName: 'Olsen',
    address: address('Strandvejen 51', '2900', 'Hellerup', 'DK'),
    phone: '+4510000051',
  },
  {
    id: 'u-greta',
    email: 'greta@example.org',
    password: 'welcome-Greta1',
    verified: true,
    about: 'Has been here before, and has nothing booked.',
    gender: 2,
    birthdate: born(38),
    firstName: 'Greta',
    middleName: null,
    lastName: 'Lund',
    address: address('Søndergade 12', '8000', 'Aarhus', 'DK'),
    phone: '+4510000052',
  },
  {
    id: 'u-hugo',
    email: 'hugo@example.org',
    password: 'welcome-Hugo1',
    verified: true,
    about: 'One stay of every kind: locks, tasks, money, company.',
    gender: 1,
    birthdate: born(72),
    firstName: 'Hugo',
    middleName: null,
    lastName: 'Maas',
    address: address('Singel 81', '1012 VE', 'Amsterdam', 'NL'),
    phone: '+31999555106',
  },
  ...guestsOnTheWay(),
  ...guestsAtChristmas(),
  ...guestsWithBirthday(),
];
