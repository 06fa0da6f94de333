import { at } from './dates.ts';
import type { Text } from './texts.ts';

interface Bookable {
  /**
   * Id by which requests for reservations refer to this record. The matching `Facility` has the
   * same `reservationId`.
   */
  reservationId: string;
  description: Text;
  placesSingle: Text;
  placesPlural: Text;
  amountMaximum: number;
  /**
   * Full hours at which a reservation can start. `freeHours` leaves some of them out, as if they
   * were taken.
   */
  hours: number[];
  /** Start times of the reservations that guests have made in the sandbox, in unix seconds. */
  booked: number[];
}

const daysAhead = 28;

/**
 * Returns the free start times of the next weeks, in unix seconds. Leaves out a third of the hours,
 * as if they were taken.
 */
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
