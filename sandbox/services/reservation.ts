import { ClientBug, RejectedRequest, type Service } from '../graphql.ts';
import { type Address, country, isComplete, type Person } from '../samples/people.ts';
import { type Booking, companion, settle } from '../samples/stay.ts';
import { present } from '../samples/texts.ts';
import type { Operations, TravelCompanionRequest } from '../schema/reservation.d.ts';
import { newCode, type World } from '../worlds.ts';

const DAY = 24 * 3600;

/**
 * Time until queries return the result of a mutation, in milliseconds. The real service has this
 * delay, too.
 */
export const lag = { attachReservation: 2000, updateMainTenant: 700 };

function store(change: keyof typeof lag, apply: () => void) {
  if (lag[change] > 0) setTimeout(apply, lag[change]);
  else apply();
}

type Owner = { email: string };

const bookingOf = (world: World, { email }: Owner, reference: string | null | undefined) => {
  const booking = world.state.bookings[reference ?? ''];
  return booking?.account === email ? booking : undefined;
};

const refused = (message: string) => ({ success: false, message });
const unknown = refused('We do not know this booking.');
const done = { success: true, message: null };

const mask = (email: string) => email.replace(/^(.).*(.)@/, '$1***$2@');

function personOf(request: TravelCompanionRequest): Person {
  const { address } = request;
  return {
    gender: request.gender,
    birthdate: request.birthDate,
    firstName: request.firstName,
    middleName: request.middleName || null,
    lastName: request.lastName,
    email: request.emailAddress || null,
    phone: request.phone || null,
    address: {
      postalCode: address.postalCode,
      houseNumber: address.houseNumberString,
      houseNumberExtension: address.houseNumberExtension || null,
      streetName: address.street,
      city: address.city,
      country: country(address.countryCode || 'NL'),
    } satisfies Address,
  };
}

function storeCompanion(booking: Booking, { sequenceNumber, ...request }: TravelCompanionRequest) {
  // Rejects a birth date that isn't midnight in UTC. The real service stores only the day, and
  // could save any other time as the day before.
  if (request.birthDate % DAY !== 0) throw new ClientBug(`birthDate ${request.birthDate}`);
  const person = personOf({ sequenceNumber, ...request });
  const { mainTenant, travelCompanions } = booking;
  if (sequenceNumber === -1 || sequenceNumber === mainTenant.sequenceNumber) {
    Object.assign(mainTenant, person, { isComplete: isComplete(person) });
    return mainTenant.sequenceNumber;
  }
  const index = travelCompanions.findIndex(each => each.sequenceNumber === sequenceNumber);
  const stored = companion(booking, sequenceNumber, person);
  travelCompanions.splice(index < 0 ? travelCompanions.length : index, 1, stored);
  booking.totalGuests = Math.max(booking.totalGuests, travelCompanions.length + 1);
  return sequenceNumber;
}

export const reservation: Service<Operations> = {
  wantsToken: operation => operation !== 'reservationMeta',
  resolvers: {
    reservations({ uuid, includeCancelled, includePast }, { world, guest }) {
      if (uuid !== guest.id) throw new RejectedRequest('not your bookings');
      return Object.values(world.state.bookings).filter(
        ({ account, status, departureDate }) =>
          account === guest.email &&
          (includeCancelled || status !== 'CANCELLED') &&
          (includePast || departureDate > Date.now() / 1000 - DAY),
      );
    },

    reservation({ bookingReference, languageCode }, { world, guest, origin }) {
      const booking = bookingOf(world, guest, bookingReference);
      return booking && present(booking, languageCode, origin);
    },

    reservationMeta: ({ bookingReference }, { world }) => world.state.bookings[bookingReference],

    pinCode: ({ bookingReference }, { world, guest }) =>
      bookingOf(world, guest, bookingReference)?.pin,

    bookingGuests: ({ reservationId }, { world, guest }) =>
      bookingOf(world, guest, reservationId)?.keyGuests,

    keyShareCode({ reservationId }, { world, guest }) {
      const booking = bookingOf(world, guest, reservationId);
      if (!booking?.lockType) throw new RejectedRequest('this booking has no key');
      const created = Math.floor(Date.now() / 1000);
      const until = created + DAY;
      const { bookingReference } = booking;
      const code = newCode(world.lockCloud.shareCodes, { bookingReference, until });
      return {
        id: `share-${bookingReference}`,
        code,
        codeCreatedDate: created,
        codeExpiryDate: until,
        useLimit: 1,
        state: 'active',
      };
    },

    attachReservation({ attachReservationRequest }, { world, guest }) {
      const booking = world.state.bookings[attachReservationRequest.bookingReference];
      if (!booking) throw new RejectedRequest('404');
      const owner = booking.contractRelation.email;
      if (owner !== guest.email) {
        return { success: false, statusCode: '403', maskedEmail: mask(owner) };
      }
      store('attachReservation', () => {
        booking.account = guest.email;
      });
      return { success: true, statusCode: '200', priceHasChanged: false };
    },

    updateTravelCompanion({ updateTravelCompanionRequest: request }, { world, guest }) {
      const booking = bookingOf(world, guest, request.bookingReference);
      if (!booking) return { success: false, errorMessage: unknown.message };
      const sequenceNumber = storeCompanion(booking, request.guest);
      settle(booking);
      return { success: true, sequenceNumber, differenceInPrice: 0 };
    },

    updateMainTenant({ updateMainTenantRequest: request }, { world, guest }) {
      const booking = bookingOf(world, guest, request.bookingReference);
      if (!booking) return { success: false, errorMessage: unknown.message };
      store('updateMainTenant', () => {
        booking.iceName = request.iceName;
        booking.icePhoneNumber = request.icePhoneNumber;
        settle(booking);
      });
      return { success: true };
    },

    updateArrivalTime({ updateArrivalTimeRequest: request }, { world, guest }) {
      const booking = bookingOf(world, guest, request.bookingReference);
      const slot = booking?.checkinTimes.find(({ time }) => time === request.arrivalTime);
      if (!booking) return unknown;
      if (!slot) return refused('Please choose one of the arrival times.');
      for (const each of booking.checkinTimes) each.selected = each === slot;
      booking.arrivalTime = { time: slot.time, timeTill: slot.timeTill, prefix: slot.prefix };
      settle(booking);
      return done;
    },

    updateDepartureTime({ updateDepartureTimeRequest: request }, { world, guest }) {
      const booking = bookingOf(world, guest, request.bookingReference);
      if (!booking) return unknown;
      const { departureDate, accommodationShouldLeaveDateTime: latest } = booking;
      // Accepts times from the day before the departure until the agreed time on the departure day.
      // Guests who leave earlier have to tell the reception.
      if (request.departureTime < departureDate - DAY || request.departureTime > latest) {
        return refused('Please leave the accommodation by the agreed time.');
      }
      booking.expectedDepartureDate = request.departureTime;
      return done;
    },

    checkinNow({ checkinNowRequest: request }, { world, guest }) {
      const booking = bookingOf(world, guest, request.bookingReference);
      if (!booking || (request.uid ?? guest.id) !== guest.id) return unknown;
      if (booking.status === 'CANCELLED' || booking.status === 'DEPARTED') {
        return refused('This stay is over.');
      }
      if (Date.now() / 1000 < booking.accommodationReadyDateTime) {
        return refused('You can check in from the day you arrive.');
      }
      booking.status = 'ARRIVED';
      booking.holidayStarted = true;
      settle(booking);
      return done;
    },

    checkoutNow({ checkoutNowRequest: request }, { world, guest }) {
      const booking = bookingOf(world, guest, request.bookingReference);
      if (!booking) return unknown;
      if (booking.status !== 'ARRIVED') return refused('You are not checked in.');
      if (booking.pendingPayment > 0 && !booking.isOwner) {
        return refused('Please pay what is still open first.');
      }
      booking.status = 'DEPARTED';
      settle(booking);
      return done;
    },
  },
};
