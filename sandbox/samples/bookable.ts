import { at } from './dates.ts';
import type { Text } from './texts.ts';

/** A facility that guests book by the hour. */
interface Bookable {
  /** The facility's `reservationId`. */
  reservationId: string;
  description: Text;
  placesSingle: Text;
  placesPlural: Text;
  amountMaximum: number;
  /** On each day; every third day one of them is taken. */
  hours: number[];
  /** Unix seconds of the hours that guests have booked here. */
  booked: number[];
}

const daysAhead = 28;

/** The hours that are still free from a day on, so many days ahead of today. */
export const freeHours = ({ hours, booked }: Bookable) =>
  Array.from({ length: daysAhead }, (_, days) =>
    hours
      .filter((_, index) => (index + days) % 3 !== 0)
      .map(hour => at(days, `${String(hour).padStart(2, '0')}:00`)),
  )
    .flat()
    .filter(start => !booked.includes(start));

export const bookable = (): Bookable[] => [
  {
    reservationId: 'boats',
    description: {
      nl: 'Roeiboot',
      de: 'Ruderboot',
      fr: 'Barque',
      da: 'Robåd',
      en: 'Rowing boat',
    },
    placesSingle: { nl: 'boot', de: 'Boot', fr: 'barque', da: 'båd', en: 'boat' },
    placesPlural: { nl: 'boten', de: 'Boote', fr: 'barques', da: 'både', en: 'boats' },
    amountMaximum: 3,
    hours: [9, 10, 11, 13, 14, 15, 16, 17, 18, 19],
    booked: [],
  },
  {
    reservationId: 'sauna',
    description: 'Sauna',
    placesSingle: { nl: 'sauna', de: 'Sauna', fr: 'sauna', da: 'sauna', en: 'sauna' },
    placesPlural: { nl: 'sauna’s', de: 'Saunen', fr: 'saunas', da: 'saunaer', en: 'saunas' },
    amountMaximum: 1,
    hours: [10, 12, 14, 16, 18, 20, 21],
    booked: [],
  },
];
