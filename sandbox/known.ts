import type { Samples } from './samples/index.ts';

type IsKnown = (samples: Samples, value: string) => unknown;

/** Of one where somebody stays the service knows, whatever else it has to tell of it. */
const isPark: IsKnown = ({ parks, bookings }, code) =>
  parks[code] ?? Object.values(bookings).some(({ parkCode }) => parkCode === code);
const isBookable: IsKnown = ({ bookable }, id) => bookable[id];
const isShop: IsKnown = ({ shops }, id) => shops[id];
const isRestaurant: IsKnown = ({ tables }, id) => tables[id];

/**
 * What stands for a record of the samples, by its name. An operation's own meaning goes before the one of all.
 */
export const known: Record<string, IsKnown> = {
  parkCode: isPark,
  parkReservation: (samples, code) => !code || isPark(samples, code),
  parkSelected: (samples, code) => !code || isPark(samples, code),
  // One park rents out for all of them.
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
