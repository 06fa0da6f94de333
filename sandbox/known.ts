import type { Samples } from './samples/index.ts';

type IsKnown = (samples: Samples, value: string) => unknown;

/**
 * Returns whether the park exists. A park that only appears in a booking exists, too, although the
 * samples have no record of it.
 */
const isPark: IsKnown = ({ parks, bookings }, code) =>
  parks[code] ?? Object.values(bookings).some(({ parkCode }) => parkCode === code);
const isBookable: IsKnown = ({ bookable }, id) => bookable[id];
const isShop: IsKnown = ({ shops }, id) => shops[id];
const isRestaurant: IsKnown = ({ tables }, id) => tables[id];

/**
 * Checks by argument name whether a value refers to an existing record. A check for one operation
 * ("operation.argument") has priority.
 */
export const known: Record<string, IsKnown> = {
  parkCode: isPark,
  parkReservation: (samples, code) => !code || isPark(samples, code),
  parkSelected: (samples, code) => !code || isPark(samples, code),
  // All bicycles are rented out by this park.
  'bikeRentalAvailability.parkCode': (_, code) => code === 'PKE',
  'bikeRentalAccessoriesAvailability.parkCode': (_, code) => code === 'PKE',

  'facilityMeta.reservationId': isBookable,
  'facilityBookingAvailability.reservationId': isBookable,

  'facilityMenus.restaurantId': ({ parks }, id) =>
    Object.values(parks).some(({ facilities }) => facilities.some(each => each.id === id)),
  restaurantId: isRestaurant,
  restaurant_id: isRestaurant,

  shopId: isShop,
};
