import { at } from './dates.ts';

/** A restaurant where guests book a table. */
interface Restaurant {
  /** The facility's `reservationId`. */
  reservationId: string;
  /** Parties of this size or more have to call. */
  maxGuests: number | null;
  /** The first time and the last one of each sitting, in hours. */
  sittings: [first: number, last: number][];
  /** Without a free table, as days from today. */
  fullDays: number[];
  /** Unix seconds of the tables that guests have booked here. */
  booked: number[];
  /** By whose phone a table is held, when, and for how many. */
  held: string[];
}

const daysAhead = 28;

const clock = (hours: number) =>
  `${String(Math.floor(hours)).padStart(2, '0')}:${String((hours % 1) * 60).padStart(2, '0')}`;

/** When a party can come. Every fourth table is taken, and every other one is for two. */
export const freeTables = (
  { sittings, fullDays, booked }: Restaurant,
  guests: number,
): number[] => {
  const times = sittings.flatMap(([first, last]) =>
    Array.from({ length: (last - first) * 4 + 1 }, (_, quarter) => first + quarter / 4),
  );
  return Array.from({ length: daysAhead }, (_, days) => days)
    .filter(days => !fullDays.includes(days))
    .flatMap(days =>
      times
        .filter((_, index) => (index + days) % 4 !== 0 && (guests <= 2 || index % 2 === 0))
        .map(hours => at(days, clock(hours))),
    )
    .filter(start => !booked.includes(start));
};

export const tables = (): Restaurant[] => [
  {
    reservationId: 'hoeve',
    maxGuests: 8,
    sittings: [
      [8, 10],
      [17, 20.5],
    ],
    fullDays: [2],
    booked: [],
    held: [],
  },
  {
    reservationId: 'moewe',
    maxGuests: null,
    sittings: [[12, 20]],
    fullDays: [0, 1, 2],
    booked: [],
    held: [],
  },
  {
    reservationId: 'moestuin',
    maxGuests: 6,
    sittings: [
      [12, 14],
      [17.5, 21],
    ],
    fullDays: [3],
    booked: [],
    held: [],
  },
];
