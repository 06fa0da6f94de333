import { samples } from '../../sandbox/samples/index.ts';

/** As little as a service can say of something: nothing, false, zero or an empty list. */
const emptied = (value: unknown) => {
  if (Array.isArray(value)) return [];
  return { boolean: false, number: 0 }[typeof value as string] ?? null;
};

const known = ['bookingReference', 'account', 'parkCode', 'arrivalDate', 'departureDate'];

const { '41250041': whole } = samples().bookings;

/** A stay of which its days and its park are known. */
export const poorStay = Object.fromEntries(
  Object.entries(whole ?? {})
    .filter(([name]) => !known.includes(name))
    .map(([name, value]) => [name, emptied(value)]),
);
