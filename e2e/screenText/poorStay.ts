import { samples } from '../../sandbox/samples/index.ts';

/** Returns an empty value of the same type: false, 0, an empty list or null. */
const emptied = (value: unknown) => {
  if (Array.isArray(value)) return [];
  return { boolean: false, number: 0 }[typeof value as string] ?? null;
};

const known = ['bookingReference', 'account', 'parkCode', 'arrivalDate', 'departureDate'];

const { '41250041': whole } = samples().bookings;

/**
 * Changes to a sample booking. They empty all its fields, except the booking reference, the
 * account, the park and the dates.
 */
export const poorStay = Object.fromEntries(
  Object.entries(whole ?? {})
    .filter(([name]) => !known.includes(name))
    .map(([name, value]) => [name, emptied(value)]),
);
