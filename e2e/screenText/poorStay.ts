import { samples } from '../../sandbox/samples/index.ts';

/** Returns the empty value of the same type: null, false, 0 or an empty list. */
const emptied = (value: unknown) => {
  if (Array.isArray(value)) return [];
  return { boolean: false, number: 0 }[typeof value as string] ?? null;
};

const known = ['bookingReference', 'account', 'parkCode', 'arrivalDate', 'departureDate'];

const { '41250041': whole } = samples().bookings;

/** Booking of which only the dates and the park are known. */
export const poorStay = Object.fromEntries(
  Object.entries(whole ?? {})
    .filter(([name]) => !known.includes(name))
    .map(([name, value]) => [name, emptied(value)]),
);
