/*
 * Assembles the sample bookings. Arrivals are counted in days from today, so a stay keeps its
 * place in the past, present or future whenever the list is built. `bookings` looks up guests by
 * id, builds their companions and then lists the stays, handing the same lookup to the samples
 * that find their own guests. Shared details are spread into a stay first, so that its own values
 * can replace them. The status is written by hand and must be kept in step with the arrival and
 * the nights.
 */
import { staysAtChristmas } from './atChristmas.ts';
import { staysWithBirthday } from './birthdays.ts';
import { born } from './dates.ts';
import { everyKind } from './everyKind.ts';
import type { Guest } from './guests.ts';
import { staysOnTheWay } from './onTheWay.ts';
import type { Person } from './people.ts';
import { type Booking, type Extra, stay } from './stay.ts';

/**
 * Empty details for a companion such as Cas, who has no address or contact of his own. It holds no
 * names, so each person built from it must supply them.
 */
const nobody = { gender: null, birthdate: null, address: null, email: null, phone: null };

/**
 * The amount is a total, not a price per day: 4 nights for 3 people at 10.50 make 126. Nothing
 * here recalculates it, so Carla's copy for 2 people also sets 84.
 */
const breakfast: Extra = {
  productId: 'breakfast',
  title: {
    nl: 'Ontbijt aan huis',
    de: 'Frühstück ans Haus',
    fr: 'Petit-déjeuner livré',
    da: 'Morgenmad til døren',
    en: 'Breakfast at your door',
  },
  description: {
    nl: 'Elke ochtend om half negen: warme broodjes, pannenkoeken en verse jus.',
    de: 'Jeden Morgen um halb neun: warme Brötchen, Pfannkuchen und frischer Saft.',
    fr: 'Chaque matin à 8 h 30 : petits pains chauds, pancakes et jus frais.',
    da: 'Hver morgen kl. 8.30: lune boller, pandekager og friskpresset juice.',
    en: 'Every morning at half past eight: warm rolls, pancakes and fresh juice.',
  },
  image: '/pictures/pancakes.jpg',
  pieces: 1,
  nights: 4,
  people: 3,
  amount: 126,
};

/**
 * The amount covers both nets once. Nights and people are 0, so it can't be worked out by
 * multiplying all the counts.
 */
const wood: Extra = {
  productId: 'wood',
  title: {
    nl: 'Hout voor de kachel',
    de: 'Holz für den Ofen',
    fr: 'Bois pour le poêle',
    da: 'Brænde til ovnen',
    en: 'Wood for the stove',
  },
  description: {
    nl: 'Twee netten droog berkenhout. Ze staan klaar naast de kachel.',
    de: 'Zwei Netze trockenes Birkenholz. Sie stehen neben dem Ofen bereit.',
    fr: 'Deux filets de bouleau bien sec, déposés à côté du poêle.',
    da: 'To net tørt birkebrænde. De står klar ved siden af ovnen.',
    en: 'Two nets of dry birch, waiting beside the stove.',
  },
  image: '/pictures/firewood.jpg',
  pieces: 2,
  nights: 0,
  people: 0,
  amount: 15,
};

/**
 * Two bicycles for 4 nights at 9 each make 72.
 */
const bicycles: Extra = {
  productId: 'bicycles',
  title: {
    nl: 'Fietsen',
    de: 'Fahrräder',
    fr: 'Vélos',
    da: 'Cykler',
    en: 'Bicycles',
  },
  description: {
    nl: 'Twee fietsen met een mand voor de picknick. Je haalt ze op bij de fietsenstalling.',
    de: 'Zwei Fahrräder mit Korb fürs Picknick. Sie stehen im Fahrradschuppen für Sie bereit.',
    fr: 'Deux vélos avec un panier pour le pique-nique, à retirer à l’abri à vélos.',
    da: 'To cykler med kurv til frokosten. De står klar i cykelskuret.',
    en: 'Two bicycles with a basket for the picnic, ready for you in the bicycle shed.',
  },
  image: '/pictures/bicycles.jpg',
  pieces: 2,
  nights: 4,
  people: 0,
  amount: 72,
};

/**
 * Throws when `guests` lacks an id that a stay needs, so a removed guest stops the whole list
 * instead of leaving a booking without its guest.
 */
export function bookings(guests: Guest[]): Booking[] {
  // Takes the first guest with the id and returns that same object, not a copy.
  const guest = (id: string) => {
    const found = guests.find(each => each.id === id);
    if (!found) throw new Error(`there is no guest ${id}`);
    return found;
  };
  // Anna and Carla are looked up ahead of the list because companions below reuse their addresses.
  const anna = guest('u-anna');
  const carla = guest('u-carla');

  // Lives at Anna's address, and also serves as the base for Tomas.
  const ben: Person = {
    gender: 1,
    birthdate: born(43),
    firstName: 'Ben',
    middleName: 'de',
    lastName: 'Vries',
    address: anna.address,
    email: 'ben@example.org',
    phone: '+31999555105',
  };
  const cas: Person = {
    ...nobody,
    gender: 1,
    birthdate: born(9),
    firstName: 'Cas',
    middleName: 'de',
    lastName: 'Vries',
  };
  // Keeps only the gender from Ben, as the other fields are replaced. A field added to Ben would
  // carry over to Tomas unless it is set here too.
  const tomas: Person = {
    ...ben,
    birthdate: born(55),
    firstName: 'Tomas',
    middleName: null,
    lastName: 'Nowak',
    address: carla.address,
    email: 'tomas@example.org',
    phone: '+4917604069011',
  };

  // `as const` keeps the literal types of both codes, which would otherwise widen to `string`. The
  // park is absent, as each stay names its own.
  const house = { accommodation: '4B', lock: 'SaltoNeo' } as const;
  // Carla's stays start from these values and replace what differs: those in PKB set `DZ4` over
  // `4B`, but keep the lock and the company of Tomas.
  const carlas = { ...house, guest: carla, company: [tomas] };
  // With arrival -3 and 3 nights, 41250012 ends today and is still `ARRIVED`, while 41250017 ended
  // 83 days ago and is `DEPARTED`. 41250015 and 41250016 share a combination and the same dates,
  // so change those dates together.
  return [
    stay({
      ...house,
      reference: '41250001',
      guest: anna,
      park: 'PKA',
      unit: '12',
      arrival: 0,
      nights: 4,
      company: [{ ...ben, joinsAfter: 1 }, cas],
      extras: [breakfast, bicycles, wood],
      due: 186.5,
      open: ['arrival-time', 'emergency-contact'],
    }),
    stay({
      reference: '41250002',
      guest: guest('u-bob'),
      park: 'PKA',
      accommodation: 'Comfort',
      unit: '12',
      camping: true,
      arrival: 1,
      nights: 3,
    }),

    stay({
      ...carlas,
      reference: '41250011',
      park: 'PKA',
      unit: '100',
      arrival: -2,
      nights: 5,
      status: 'ARRIVED',
      extras: [{ ...breakfast, people: 2, amount: 84 }],
    }),
    stay({
      ...carlas,
      reference: '41250012',
      park: 'PKB',
      accommodation: 'DZ4',
      unit: '31',
      arrival: -3,
      nights: 3,
      status: 'ARRIVED',
    }),
    stay({
      ...carlas,
      reference: '41250013',
      park: 'PKC',
      accommodation: 'HM4',
      unit: '7',
      arrival: 5,
      nights: 2,
    }),
    stay({
      ...carlas,
      reference: '41250014',
      park: 'PKG',
      accommodation: 'GL2',
      unit: null,
      arrival: 12,
      nights: 7,
      due: 240,
    }),
    stay({
      ...carlas,
      reference: '41250015',
      combination: 'C4125',
      park: 'PKA',
      unit: '41',
      arrival: 40,
      nights: 3,
    }),
    stay({
      ...carlas,
      reference: '41250016',
      combination: 'C4125',
      park: 'PKA',
      accommodation: '4C',
      unit: '42',
      arrival: 40,
      nights: 3,
    }),
    stay({
      ...carlas,
      reference: '41250017',
      park: 'PKB',
      accommodation: 'DZ4',
      unit: '18',
      arrival: -90,
      nights: 7,
      status: 'DEPARTED',
    }),
    stay({
      ...carlas,
      reference: '41250018',
      park: 'PKA',
      unit: '77',
      arrival: -310,
      nights: 4,
      status: 'DEPARTED',
    }),
    stay({
      ...carlas,
      reference: '41250019',
      park: 'PKC',
      accommodation: 'HM4',
      unit: '3',
      arrival: 20,
      nights: 4,
      status: 'CANCELLED',
    }),

    stay({
      reference: '41250021',
      guest: guest('u-finn'),
      park: 'ORX',
      accommodation: 'OR4',
      unit: '21',
      lock: 'SaltoNeo',
      arrival: -3,
      nights: 4,
      status: 'ARRIVED',
    }),

    stay({
      ...house,
      reference: '41250022',
      guest: guest('u-greta'),
      park: 'PKA',
      unit: '15',
      arrival: -60,
      nights: 3,
      status: 'DEPARTED',
    }),
    ...everyKind(guest('u-hugo')),
    ...staysOnTheWay(guest),
    ...staysAtChristmas(guest),
    ...staysWithBirthday(guest),

    stay({
      ...house,
      reference: '41250099',
      guest: guest('u-dirk'),
      linked: false,
      park: 'PKA',
      unit: '64',
      arrival: 8,
      nights: 3,
    }),

    // The debug menu of the app can add the next two bookings as shared bookings.
    stay({
      ...house,
      reference: '555555',
      guest: guest('u-dirk'),
      linked: false,
      park: 'PKA',
      unit: '65',
      arrival: -4,
      nights: 4,
      status: 'ARRIVED',
    }),
    stay({
      ...house,
      reference: '777777',
      guest: guest('u-dirk'),
      linked: false,
      park: 'PKB',
      accommodation: 'DZ4',
      unit: '32',
      arrival: -34,
      nights: 5,
      status: 'DEPARTED',
    }),
  ];
}
