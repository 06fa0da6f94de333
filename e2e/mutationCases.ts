/*
 * Holds the data for tests that make the app send a mutation, with the ways it can fail and the
 * sign that it succeeded. Each entry of `changes` sets the scene with a guest, service state,
 * stored values or a route, then splits what the guest does into `steps`, which prepare the
 * screen, and `send`, which fires the request. Nothing here drives a browser. The `satisfies`
 * clause at the end checks the keys against `Operation` and the entries against `Change`, yet
 * keeps the exact keys in the type of `changes`. The shared answers and texts come first, because
 * the entries read them while the module loads.
 */
import { at, date } from '../sandbox/samples/dates.ts';
import type { Operations as Identity } from '../sandbox/schema/identity.d.ts';
import type { Operations as Park } from '../sandbox/schema/park.d.ts';
import type { Operations as Reservation } from '../sandbox/schema/reservation.d.ts';
import { guests } from './guestActions.ts';
import type { Sandbox } from './sandbox.ts';

/**
 * `keyof` an intersection gives the operation names of all three schemas together, whereas a union
 * of the schemas would leave only the names they share. A misspelled key in `changes` therefore
 * doesn't compile.
 */
export type Operation = keyof (Identity & Park & Reservation);

/**
 * Action of a guest. A string is the test id or the label of a control to press. A pair is a field
 * and the text to enter.
 */
export type Step = string | [field: string, text: string];

/**
 * The argument of `sandbox.next` with each field made optional. Most failures give only `message`
 * or `data` and name no operation. An entry names one when a different request has to fail, as
 * `bookTable` does with `blockTable`.
 */
type Answer = Partial<Parameters<Sandbox['next']>[0]>;

/**
 * Only `steps`, `send`, `failures` and `done` are required. `asks` and `looks` accept nothing but
 * `true`, so an entry leaves them out instead of writing `false`. No entry in `changes` sets both:
 * the bookings and orders ask, while other entries look.
 */
export interface Change {
  /**
   * Key in `guests`, so an unknown name doesn't compile. `createAccount` has none because its
   * guest has yet to register, and `activationCodeRequest` has none because it starts from a
   * stored, pending verification.
   */
  guest?: keyof typeof guests;
  /**
   * Has the shape that `sandbox.state` accepts. An entry needs it when the control to press
   * depends on the data, as with the wishing tree, for which `postWish` turns on the Christmas
   * festivities of park PKA.
   */
  state?: Parameters<Sandbox['state']>[0];
  /**
   * Values are strings, so anything structured must be serialised first, as
   * `activationCodeRequest` does with `JSON.stringify`.
   */
  stored?: Record<string, string>;
  /**
   * The params can't be left out, so a screen that needs none gets `{}`, as `Account` does. An
   * entry without a route reaches its screen through its first steps, such as `profile-tab` in
   * `deleteAccount`.
   */
  route?: [name: string, params: object];
  /**
   * Order matters, since a step can reveal the control that the next one uses. The list stops
   * before the presses in `send` and may be empty: in `keyShareCode`, both presses belong to
   * `send`.
   */
  steps: Step[];
  /** Steps that make the app send the mutation. */
  send: Step[];
  /**
   * Responses that make the mutation fail, each with the text that the guest reads then.
   * `undefined` means that the request never reaches the service.
   */
  failures: [Answer | undefined, words: string][];
  /** Text that appears only after the mutation has succeeded. */
  done: string;
  /** True if the app asks the guest before it sends the mutation again after a missing response. */
  asks?: true;
  /**
   * True if the app refetches the data after a missing response, to check whether the mutation has
   * succeeded.
   */
  looks?: true;
  /** Text that the guest reads without a connection, if it isn't "You're offline". */
  offline?: string;
}

/**
 * The typographic apostrophe is part of the expected text here and in the texts below. A straight
 * one would be a different character and wouldn't match.
 */
const generic = 'Oops, that didn’t work. Please try again.';
/**
 * Stands only beside `undefined` in the failures: without a response, the app can't tell whether
 * the mutation went through. The entries with `asks` all expect it.
 */
const perhaps = 'That may have worked after all';
/**
 * Differs in wording from `tryLater`, and different entries expect each of them, so the two can't
 * be merged.
 */
const later = 'That didn’t work. Try again in a minute.';
const tryLater = 'Please try again later.';

/**
 * Has a `message` at the top level and no `data`, unlike `no` and `full`. Entries that use it
 * expect the app's own words, never "Not today".
 */
const error = { message: 'Not today' };
/**
 * An answer that does carry data, but reports failure in it. Here the message can reach the guest:
 * `checkoutNow` expects "Not today" in quotation marks for `no`, but `tryLater` for `error`.
 */
const no = { data: { success: false, message: 'Not today' } };
/**
 * Says the same as `no` with other fields: `status` instead of `success`, and a list of `messages`
 * instead of a single one. The entries that use it expect "All taken" on the screen.
 */
const full = { data: { status: false, messages: ['All taken'] } };
/**
 * For mutations whose three kinds of failure read the same. `always(later)` gives `[no, later]`,
 * `[error, later]` and `[undefined, later]`. It doesn't suit an entry where one kind has its own
 * words or doesn't occur in the list, such as `updateArrivalTime`, which has no `no`.
 */
const always = (words: string): Change['failures'] => [
  [no, words],
  [error, words],
  [undefined, words],
];
/**
 * `bookFacility` and `createBikeOrder` share this one array, so a change to it affects both. The
 * guest reads the service's reason, a general apology or a warning that the order may exist,
 * depending on the failure.
 */
const ofOrder: Change['failures'] = [
  [full, 'All taken'],
  [error, generic],
  [undefined, perhaps],
];

const annas = { bookingReference: '41250001' };
/**
 * Must stay equal to the key in `untilTomorrow`. Otherwise the route would open a booking whose
 * departure hasn't been changed.
 */
const idas = { bookingReference: '41250041' };
/**
 * The unquoted key becomes the property name "41250041", the same text as the reference in `idas`.
 * `updateDepartureTime` and `checkoutNow` share this object.
 */
const untilTomorrow = {
  bookings: {
    41250041: { departureDate: at(1), accommodationShouldLeaveDateTime: at(1, '10:30') },
  },
};
/**
 * Enters the phone number. The app fills in the other contact details of a signed-in guest itself.
 */
const phone: Step = ['phone-input', '0612345678'];

/** Test cases for the mutations, by the name of the operation. */
export const changes = {
  updateMainTenant: {
    guest: 'anna',
    route: ['Reservation', annas],
    steps: ['ice', ['ice-name', 'Marijke Visser'], ['ice-phone', '0612345678']],
    send: ['Save'],
    failures: always(generic),
    done: 'Marijke Visser',
    looks: true,
  },
  updateArrivalTime: {
    guest: 'anna',
    route: ['Reservation', annas],
    steps: ['arrival-time', '16:00 - 17:00'],
    send: ['Save'],
    failures: [
      [error, generic],
      [undefined, generic],
    ],
    done: 'from 16:00 - 17:00',
    looks: true,
  },
  updateDepartureTime: {
    guest: 'ida',
    state: untilTomorrow,
    route: ['Reservation', idas],
    steps: ['departure-time', 'Tomorrow', 'Before 7:30'],
    send: ['Save'],
    failures: [
      [no, '"Not today"'],
      [error, tryLater],
      [undefined, tryLater],
    ],
    done: 'Tomorrow before 7:30',
    looks: true,
  },
  checkinNow: {
    guest: 'jonas',
    state: { bookings: { 41250042: { accommodationReadyDateTime: 1 } } },
    steps: ['launcher-banner', 'at-pitch'],
    send: ['Check in'],
    failures: always('The app can’t check you in right now.'),
    done: 'You’re checked in!',
    looks: true,
  },
  checkoutNow: {
    guest: 'ida',
    state: untilTomorrow,
    route: ['Reservation', idas],
    steps: ['check-out-now'],
    send: ['check-out'],
    failures: [
      [no, '"Not today"'],
      [error, tryLater],
      [undefined, tryLater],
    ],
    done: 'You’re checked out.',
    looks: true,
  },
  updateTravelCompanion: {
    guest: 'anna',
    route: ['TravelCompany', annas],
    steps: ['Ben de Vries', ['first-name', 'Benno']],
    send: ['save-companion'],
    failures: always(generic),
    done: 'Benno de Vries',
    looks: true,
  },
  attachReservation: {
    guest: 'dirk',
    steps: ['bookings-tab', 'add-reservation', ['booking-reference', '41250099']],
    send: ['attach-reservation'],
    failures: [
      [{ message: '404' }, 'We can’t find a booking with this number.'],
      [no, later],
      [{ message: 'Q400' }, 'We’re still processing your booking.'],
      [undefined, later],
    ],
    done: 'House number 64',
    looks: true,
  },
  keyShareCode: {
    guest: 'anna',
    route: ['KeyShare', { ...annas, showAllInCombi: false }],
    steps: [],
    send: ['Ben de Vries', 'Share a new link'],
    failures: [
      [error, 'Oops'],
      [undefined, 'Oops'],
    ],
    done: 'https:',
  },
  deleteAccount: {
    guest: 'dirk',
    steps: ['profile-tab', 'my-data', 'delete-account', ['Password', guests.dirk.password]],
    send: ['Delete'],
    failures: always('We couldn’t delete your account.'),
    done: 'We’ve received your request and logged you out.',
    looks: true,
  },
  createAccount: {
    steps: [
      'profile-tab',
      'login',
      'login-create-account',
      'Woman',
      ['First name', 'Gwen'],
      ['Last name', 'Visser'],
      ['Email address', 'gwen@example.org'],
      ['Password', 'abcdEFGH12!?'],
      ['Repeat your password', 'abcdEFGH12!?'],
      'I agree',
    ],
    send: ['create-account'],
    failures: always(later),
    done: 'We’ve sent a code to gwen@example.org.',
  },
  activationCodeRequest: {
    stored: {
      'keychain/pending_account_verification': JSON.stringify({
        vToken: 'v-1',
        email: 'eva@example.org',
        password: guests.eva.password,
      }),
    },
    steps: [['Activate your account', '123456']],
    send: ['verify-account'],
    failures: [[{ data: { vToken: null } }, later]],
    done: 'We’ve sent you a new code.',
  },
  passwordResetRequest: {
    guest: 'anna',
    route: ['Account', {}],
    steps: ['change-password'],
    send: ['Send'],
    failures: [
      [error, 'or ask for a new password on the Tovema website.'],
      [undefined, 'or ask for a new password on the Tovema website.'],
    ],
    done: 'Check your inbox.',
    offline: 'or ask for a new password on the Tovema website.',
  },
  postFeedback: {
    guest: 'anna',
    steps: ['profile-tab', 'feedback', 'Good', ['Anything to add?', 'More owls']],
    send: ['Send'],
    failures: [
      [no, tryLater],
      [error, tryLater],
      [undefined, perhaps],
    ],
    done: 'Thank you for your feedback',
  },
  bookFacility: {
    guest: 'anna',
    route: ['FacilityBooking', { parkCode: 'PKA', reservationId: 'boats' }],
    steps: [
      'next-button',
      'Tomorrow',
      'time-selector-button',
      'next-button',
      phone,
      'next-button',
      'next-button',
    ],
    send: ['submit-button'],
    failures: ofOrder,
    done: 'You’re all booked!',
    asks: true,
  },
  bookActivity: {
    guest: 'anna',
    steps: [
      'fun-and-entertainment',
      'forward-day',
      'Skyflyer',
      'sign-up',
      ['participant', 'Ben'],
      ['name', 'Anna de Vries'],
      ['phone', '0612345678'],
      ['email', 'anna@example.org'],
      ['accommodation-number', '12'],
    ],
    send: ['send-sign-up'],
    failures: [
      [full, 'All taken'],
      [error, 'Your reservation didn’t go through.'],
      [undefined, perhaps],
    ],
    done: 'Skyflyer is booked for 1 person',
    asks: true,
  },
  createBikeOrder: {
    guest: 'anna',
    route: ['BikeRental', { parkCode: 'PKA', reservationId: 'bikes' }],
    steps: [
      `day-${date(1)}`,
      `day-${date(3)}`,
      'next-button',
      'Stadsfiets',
      'next-button',
      'next-button',
      phone,
      'next-button',
    ],
    send: ['submit-button'],
    failures: ofOrder,
    done: 'You’re all booked!',
    asks: true,
  },
  shopPostOrder: {
    guest: 'anna',
    route: ['ProductCategories', { shopId: 7, facilityId: 'F3' }],
    steps: [
      'Croissants',
      'add-to-cart',
      'go-to-cart',
      'complete-order',
      'Tomorrow',
      'time-selector-button',
      ['name-input', 'Anna de Vries'],
      phone,
      ['email-input', 'anna@example.org'],
      ['accommodation-input', '12'],
      'order-terms',
    ],
    send: ['order'],
    failures: [
      [error, generic],
      [undefined, perhaps],
    ],
    done: 'Pay',
    asks: true,
  },
  bookTable: {
    guest: 'anna',
    route: ['TableBooking', { parkCode: 'PKA', restaurantId: 'hoeve' }],
    steps: [
      'next-button',
      'Tomorrow',
      'time-selector-button',
      'next-button',
      'next-button',
      phone,
      'next-button',
      'next-button',
    ],
    send: ['submit-button'],
    failures: [
      // `blockTable` fails. The app sends it before `bookTable`, to hold the table until the
      // reservation is complete.
      [{ operation: 'blockTable', ...error }, generic],
      [{ data: { status: 'error' } }, generic],
      [undefined, perhaps],
    ],
    done: 'You’re all booked!',
    asks: true,
  },
  postWish: {
    guest: 'bob',
    state: { parks: { PKA: { festivities: { christmas: true } } } },
    steps: ['wishing-tree-banner', 'make-a-wish', ['wish', 'Snow'], 'terms', 'photos'],
    send: ['send-wish'],
    failures: [[undefined, perhaps]],
    done: 'Thank you',
    looks: true,
  },
} satisfies Partial<Record<Operation, Change>>;
