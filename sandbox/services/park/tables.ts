import { ClientBug, type Resolvers } from '../../graphql.ts';
import { dateOf } from '../../samples/dates.ts';
import { freeTables } from '../../samples/tables.ts';
import type { BlockRequest, Operations } from '../../schema/park.d.ts';
import type { World } from '../../worlds.ts';

function findTable({ state }: World, { restaurant_id, guests, timeslot }: BlockRequest) {
  const restaurant = state.tables[restaurant_id];
  return restaurant && freeTables(restaurant, guests).includes(timeslot) ? restaurant : undefined;
}

const holdOf = ({ device_id, timeslot, guests }: BlockRequest) =>
  `${device_id} ${timeslot} ${guests}`;

const refuse = (field: string) => ({ status: 'error', error_code: 'invalid_field', field });

export const tables: Resolvers<Operations> = {
  restaurantInfo: ({ restaurantId }, { world }) => world.state.tables[restaurantId],

  tableAvailability(wish, { world }) {
    const restaurant = world.state.tables[wish.restaurantId];
    return (restaurant ? freeTables(restaurant, wish.guests) : [])
      .filter(start => dateOf(start) === wish.date)
      .map(timeslot => ({ timeslot }));
  },

  blockTable({ blockRequest }, { world }) {
    const { device_id: attempt } = blockRequest;
    const holds = Object.values(world.state.tables).flatMap(({ held }) => held);
    if (holds.some(hold => hold.startsWith(`${attempt} `))) throw new ClientBug('an old device_id');
    const restaurant = findTable(world, blockRequest);
    restaurant?.held.push(holdOf(blockRequest));
    return { status: restaurant ? 'success' : 'duplicate_reservation' };
  },

  bookTable({ bookRequest }, { world }) {
    // Rejects phone numbers that start with neither a country code nor a zero, because the
    // restaurant can't call them. A bracket may come first, as in "(06) 1234".
    if (!/^[+0(]/.test(bookRequest.customer_phone)) return refuse('customer_phone');
    const restaurant = findTable(world, bookRequest);
    if (!restaurant) return refuse('timeslot');
    if (!restaurant.held.includes(holdOf(bookRequest))) return refuse('device_id');
    if (restaurant.maxGuests && bookRequest.guests >= restaurant.maxGuests) return refuse('guests');
    restaurant.booked.push(bookRequest.timeslot);
    return { status: 'OK' };
  },
};
