/*
 * Builds guests, stays and wishes for Christmas from one table, so that the records of a person
 * agree. A guest's id comes from the first name through `idOf`, and the stays look the guest up by
 * the same id, so first names must be unique. The booking reference also becomes the slug of the
 * wish, which ties the wish to the stay. The guests must exist before the stays are built, because
 * the stays find them through the caller's lookup.
 */
import { born } from './dates.ts';
import type { Guest } from './guests.ts';
import { address, type Person } from './people.ts';
import { type Booking, stay } from './stay.ts';

/** Wish that a guest has sent to the wishing tree of a park, which the app shows at Christmas. */
export interface Wish {
  /** Booking reference. */
  slug: string;
  message: { body: string };
  /**
   * Null until there is an answer, and still null for a wish closed without one, such as Rose's.
   */
  last_staff_message: { body: string } | null;
  /** State of the wish: 0 is open, and 4 is closed. */
  status: number;
  author: { data: { for_who: string } };
  tag_list: string[];
}

/**
 * Guests whose wishes are in different states. They stay at Hof Münster, where the sandbox shows
 * the Christmas decorations all year.
 */
const stories = [
  {
    firstName: 'Emma',
    lastName: 'Clarke',
    age: 39,
    reference: '41250051',
    about: 'Celebrates Christmas. Can make a wish.',
  },
  {
    firstName: 'Noah',
    lastName: 'Reed',
    age: 51,
    reference: '41250052',
    about: 'Has a wish in the wishing tree.',
    wish: 'One more sledge ride with my dad. He turns eighty on Boxing Day and says he is too old for it. He is not.',
  },
  {
    firstName: 'Olivia',
    lastName: 'Moss',
    age: 34,
    reference: '41250053',
    about: 'Got an answer from the wishing tree.',
    wish: 'A white Christmas, please. The whole park, if you can manage.',
    answer:
      'We asked the clouds, and they are still thinking about it.\n\nUntil they make up their minds there is hot chocolate at the reception, with as much snow on top as you like.\n\nMerry Christmas from all of us at Hof Münster',
    status: 4,
  },
  {
    firstName: 'Peter',
    lastName: 'Lowe',
    age: 45,
    reference: '41250054',
    about: 'Has a wish that comes true.',
    wish: 'My daughter has never seen the stars without a city in the way. Could somebody show her?',
    answer:
      '*Your wish comes true!*\n\nCome to the jetty tomorrow at eight, both of you, in your warmest coats. Joost brings his telescope, and we switch off every lamp in the park.',
    status: 4,
    tags: ['granted'],
  },
  {
    firstName: 'Rose',
    lastName: 'Hart',
    age: 67,
    reference: '41250055',
    about: 'Has a wish that was closed without a word.',
    wish: 'To dance with my husband again, to the song of our wedding.',
    status: 4,
  },
];

const idOf = (firstName: string) => `u-${firstName.toLowerCase()}`;
const home = address('Marine Parade 12', 'BN2 1TL', 'Brighton', 'GB');

/**
 * The position sets the end of the phone number: index 0 gives 10, and index 4 gives 14. Gender is
 * 2 for each first name outside the short list, so a new man in the table must be added there.
 */
export const guestsAtChristmas = (): Guest[] =>
  stories.map(({ firstName, lastName, age, about }, index) => ({
    id: idOf(firstName),
    email: `${firstName.toLowerCase()}@example.org`,
    password: `welcome-${firstName}1`,
    verified: true,
    about,
    gender: ['Noah', 'Peter'].includes(firstName) ? 1 : 2,
    birthdate: born(age),
    firstName,
    middleName: null,
    lastName,
    address: home,
    phone: `+4420794600${index + 10}`,
  }));

/**
 * Emma's company. The elements of the mixed pairs have the type `string | number`, hence the
 * conversions. These birth dates are worked out once, when the module loads, unlike those of the
 * guests.
 */
const family: Person[] = [
  ['Jack', 41],
  ['Lily', 8],
  ['Oscar', 5],
].map(([firstName, age]) => ({
  gender: firstName === 'Lily' ? 2 : 1,
  birthdate: born(Number(age)),
  firstName: String(firstName),
  middleName: null,
  lastName: 'Clarke',
  address: home,
  email: null,
  phone: null,
}));

/**
 * Each stay began yesterday and lasts six nights, so it ends in five days. Units run from 21 to 25
 * in table order.
 */
export const staysAtChristmas = (guest: (id: string) => Guest): Booking[] =>
  stories.map(({ firstName, reference }, index) =>
    stay({
      reference,
      guest: guest(idOf(firstName)),
      park: 'PKC',
      accommodation: 'HM4',
      unit: String(21 + index),
      arrival: -1,
      nights: 6,
      status: 'ARRIVED',
      company: firstName === 'Emma' ? family : [],
    }),
  );

/**
 * An empty array drops a guest without a wish, so five stories give four wishes. A missing status
 * counts as 0, which leaves Noah's wish open.
 */
export const wishes = (): Wish[] =>
  stories.flatMap(({ firstName, lastName, reference, wish, answer, status = 0, tags = [] }) =>
    wish
      ? {
          slug: reference,
          message: { body: wish },
          last_staff_message: answer ? { body: answer } : null,
          status,
          author: { data: { for_who: `${firstName} ${lastName}` } },
          tag_list: tags,
        }
      : [],
  );
