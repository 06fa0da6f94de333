import { ClientBug, RejectedRequest, type Resolvers } from '../../graphql.ts';
import type { Wish } from '../../samples/atChristmas.ts';
import { dateOf, now } from '../../samples/dates.ts';
import type { Person } from '../../samples/people.ts';
import type { Booking } from '../../samples/stay.ts';
import type { Operations, PostWishRequest } from '../../schema/park.d.ts';
import type { World } from '../../worlds.ts';

const isOwn = (world: World, { email }: { email: string }, reference: string) =>
  world.state.bookings[reference]?.account === email;

const nameOf = ({ firstName, middleName, lastName }: Person) =>
  [firstName, middleName, lastName].filter(Boolean).join(' ');
/** Formats unix seconds as "31-12-2026". */
const written = (seconds: number) => dateOf(seconds).split('-').reverse().join('-');

/**
 * Rejects a wish whose names or dates differ from those of the booking. Otherwise, the staff
 * couldn't find the guests.
 */
function refuseOtherStay(booking: Booking, wish: PostWishRequest) {
  const { arrivalDate, departureDate, mainTenant, travelCompanions } = booking;
  const names = [mainTenant, ...travelCompanions].map(nameOf);
  const children = travelCompanions.filter(({ ageCategory }) => ageCategory !== 'ADULT').length;
  const stay = {
    parkReservation: booking.parkCode,
    arrivalDate: written(arrivalDate),
    departureDate: written(departureDate),
    accommodationNumber: booking.unitCode ?? '-',
    mainTenant: nameOf(mainTenant),
    isCombiBooking: booking.combiReference !== null,
    lateWish: dateOf(now()) >= dateOf(departureDate),
  };
  const told = {
    ...wish,
    people: `${wish.travelCompany.match(/\d+/g)}`,
    strangers: wish.forWho.split(', ').filter(name => !names.includes(name)).length,
  };
  const people = `${[names.length - children, children].filter(Boolean)}`;
  for (const [name, value] of Object.entries({ ...stay, people, strangers: 0 })) {
    const other = told[name as keyof typeof told];
    if (other !== value) throw new ClientBug(`${name} "${other}" in place of "${value}"`);
  }
}

export const wishes: Resolvers<Operations> = {
  wish: ({ slug }, { world, guest }) =>
    isOwn(world, guest, slug) ? (world.state.wishes[slug] ?? null) : null,

  postWish({ variables }, { world, guest }) {
    const { bookingReference: slug, message, forWho } = variables;
    const booking = world.state.bookings[slug];
    if (!booking || !isOwn(world, guest, slug))
      throw new RejectedRequest('We do not know this booking.');
    refuseOtherStay(booking, variables);
    if (world.state.wishes[slug]) throw new RejectedRequest('This booking has a wish already.');
    world.state.wishes[slug] = {
      slug,
      message: { body: message },
      last_staff_message: null,
      status: 0,
      author: { data: { for_who: forWho } },
      tag_list: [],
    };
    return { success: true, slug };
  },

  postWishReply({ variables }, { world, guest }) {
    const wish = isOwn(world, guest, variables.slug) && world.state.wishes[variables.slug];
    if (!wish) return { success: false };
    wish.last_staff_message = { body: variables.message };
    return { success: true };
  },
};

const letters: Record<string, string> = {
  grant: '*Your wish comes true!*\n\nCome to the reception tomorrow at four, and bring everybody.',
  answer: 'What a lovely wish. We can’t make it come true this time, but it made us smile all day.',
};

/**
 * Simulates the park's staff, who close all open wishes. With the decisions "grant" and "answer",
 * the staff also write to the guest.
 */
export function settleWishes(wishes: Record<string, Wish>, decision: string) {
  const letter = letters[decision];
  for (const wish of Object.values(wishes).filter(({ status }) => status === 0)) {
    wish.status = 4;
    if (letter) wish.last_staff_message = { body: letter };
    if (decision === 'grant') wish.tag_list = ['granted'];
  }
}
