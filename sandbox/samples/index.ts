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
 * Without a prototype, as requests choose what is looked up here. Each record owns all that it
 * holds, so that a change stays where it was made.
 */
function by<Item>(items: Item[], key: (item: Item) => string): Record<string, Item> {
  const records = Object.create(null);
  for (const item of items) records[key(item)] = JSON.parse(JSON.stringify(item));
  return records;
}

export type Samples = ReturnType<typeof samples>;

/** The sample world as it stands today. POST /sandbox/state changes any of it by these names. */
export function samples() {
  const people = guests();
  return {
    /** How long an access token is accepted. */
    accessTokenSeconds: 3600,
    /** The remote configuration. */
    config: {} as Record<string, string | number>,
    /** Festivities of the whole app. */
    festivities: {
      snow: false,
      christmas: false,
      valentine: false,
      easter: false,
      birthday: true,
    },
    /** By e-mail address. */
    guests: by(people, ({ email }) => email),
    /** By booking reference. */
    bookings: by(bookings(people), ({ bookingReference }) => bookingReference),
    /** By park code. */
    parks: by(parks(), ({ id }) => id),
    /** What the parks organise, by the id of one time. */
    activities: by(programme(), ({ id }) => id),
    /** What guests book by the hour, by the facility's `reservationId`. */
    bookable: by(bookable(), ({ reservationId }) => reservationId),
    /** Where guests book a table, by the restaurant's `reservationId`. */
    tables: by(tables(), ({ reservationId }) => reservationId),
    /** What the restaurants serve. */
    menus: menus(),
    /** What the parks' shops sell, by the shop's id. */
    shops: by(shops(), ({ id }) => String(id)),
    /** Step plans and tips, by park code. */
    guides: guides(),
    /** What others offer, by park code. */
    promotions: promotions(),
    /** What hangs in the wishing trees, by booking reference. */
    wishes: by(wishes(), ({ slug }) => slug),
    /** What is worth a trip, by park code. */
    region: { ...region(), ...smallerRegions() },
  };
}
