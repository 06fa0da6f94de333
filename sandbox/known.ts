import type { Samples } from './samples/index.ts';

type IsKnown = (samples: Samples, value: string) => unknown;

/**
 * Returns whether the park exists. Some parks have no record of their own, and appear only in
 * bookings.
 */
const isPark: IsKnown = ({ parks, bookings }, code) =>
  parks[code] ?? Object.values(bookings).some(({ parkCode }) => parkCode === code);
const isBookable: IsKnown = ({ bookable }, id) => bookable[id];
const isShop: IsKnown = ({ shops }, id) => shops[id];
const isRestaurant: IsKnown = ({ tables }, id) => tables[id];

/**
 * Functions that check whether an argument refers to an existing record. The keys are the names of
 * the arguments. A key such as "facilityMeta.reservationId" applies only to the operation
 * `facilityMeta`.
 */
export const known: Record<string, IsKnown> = {
  parkCode: isPark,
  parkReservation: (samples, code) => !code || isPark(samples, code),
  parkSelected: (samples, code) => !code || isPark(samples, code),
  // The app must always send this park code, because one park rents out the bikes for all parks.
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
