import { at } from './dates.ts';

interface Restaurant {
  /**
   * Id by which requests for reservations refer to the restaurant. The restaurant's `Facility` has
   * the same `reservationId`.
   */
  reservationId: string;
  /**
   * Size of the smallest group that has to call the restaurant. For example, 8 means that groups of
   * up to 7 can reserve in the app. If the value is null, the app uses its own limit.
   */
  maxGuests: number | null;
  /** Times at which guests can arrive: the first and the last one of each sitting, in hours. */
  sittings: [first: number, last: number][];
  /** Days without a free table, counted from today. */
  fullDays: number[];
  /** Times of reservations that guests have made in the sandbox, in unix seconds. */
  booked: number[];
  /**
   * Tables that the restaurant holds while a guest fills in the form. Each text contains the
   * `device_id` of the request, the time and the number of guests.
   */
  held: string[];
}

/** Number of days with free tables, including today. */
const daysAhead = 28;

const clock = (hours: number) =>
  `${String(Math.floor(hours)).padStart(2, '0')}:${String((hours % 1) * 60).padStart(2, '0')}`;

/**
 * Returns the free times for a group, in unix seconds. Every fourth time is missing, as if it were
 * taken. For more than two guests, every second time is missing, too.
 */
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
