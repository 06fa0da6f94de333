import { wishes } from './atChristmas.ts';
import { bookable } from './bookable.ts';
import { bookings } from './bookings.ts';
import { guests } from './guests.ts';
import { guides } from './guides/index.ts';
import { menus } from './menus.ts';
import { parks } from './parks/index.ts';
import { programme } from './programme/index.ts';
import { promotions } from './promotions.ts';
import { region } from './region.ts';
import { shops } from './shop.ts';
import { smallerRegions } from './smallerRegions.ts';
import { tables } from './tables.ts';

/**
 * Returns a record with the items by their keys. It has no prototype, because a request can contain
 * any key, such as "constructor". The items are copies, so that a change to one doesn't affect the
 * others.
 */
function by<Item>(items: Item[], key: (item: Item) => string): Record<string, Item> {
  const records = Object.create(null);
  for (const item of items) records[key(item)] = JSON.parse(JSON.stringify(item));
  return records;
}

export type Samples = ReturnType<typeof samples>;

/**
 * Returns new sample data, with all dates relative to today. Tests change the data with `POST
 * /sandbox/state`, by the names of these fields.
 */
export function samples() {
  const people = guests();
  return {
    accessTokenSeconds: 3600,
    /**
     * Values of the remote configuration that a test has set. All other values keep the app's
     * defaults.
     */
    config: {} as Record<string, string | number>,
    /** True for each festivity that is switched on for the whole app. */
    festivities: {
      snow: false,
      christmas: false,
      valentine: false,
      easter: false,
      birthday: true,
    },
    guests: by(people, ({ email }) => email),
    bookings: by(bookings(people), ({ bookingReference }) => bookingReference),
    parks: by(parks(), ({ id }) => id),
    /**
     * Activities of the parks. An activity has one record, with its own id, for each day on which
     * it takes place.
     */
    activities: by(programme(), ({ id }) => id),
    /**
     * Facilities that guests can reserve for an hour. The keys of the record are the
     * `reservationId`s.
     */
    bookable: by(bookable(), ({ reservationId }) => reservationId),
    /** Restaurants that take reservations, by their `reservationId`. */
    tables: by(tables(), ({ reservationId }) => reservationId),
    menus: menus(),
    shops: by(shops(), ({ id }) => String(id)),
    /** Step-by-step guides and tips, by park code. */
    guides: guides(),
    /** Offers of other companies, by park code. */
    promotions: promotions(),
    /** Wishes in the wishing trees, by booking reference. */
    wishes: by(wishes(), ({ slug }) => slug),
    /** Sights near the parks, by park code. */
    region: { ...region(), ...smallerRegions() },
  };
}
