import type { EventKey } from '@/analytics/events';
import type { MessageId } from '@/i18n/texts';

/** What a sheet changes at the reservation service. */
export type StayChange = 'ice' | 'arrivalTime' | 'checkin' | 'departureTime' | 'checkout';

/** How a change ends that the service has not accepted. Only demo builds get no answer at all. */
export type MutationFailure = 'refused' | 'offline' | 'failed' | 'unanswered';

interface Reaction {
  /** Shown to the guest: a fixed alert, the service's own words as an alert, or both in a popup. */
  show?: 'alert' | 'message' | 'popup';
  /** The error event goes out: with what has gone wrong, with a reason of its own, or with none. */
  log?: 'cause' | 'server-error' | 'nothing';
  /** The sheet loads the booking anew and closes, as after an accepted change. Else it stays. */
  closes?: true;
  /** It even counts as accepted. */
  counts?: true;
}

interface Reactions extends Record<MutationFailure, Reaction> {
  /** The sheet's own: once the guest has left it, only this tells what has failed. */
  title: MessageId;
  alert: MessageId;
  error?: EventKey;
}

const generic = 'app.forms.tablebooking.error.generic';

/** The data layer has its own say before these: without a connection, in a demo, without a sign-in. */
export const reactions: Record<StayChange, Reactions> = {
  ice: {
    title: 'app.checklist.ICE.title',
    alert: generic,
    refused: { show: 'alert' },
    offline: {},
    failed: { show: 'alert' },
    unanswered: { closes: true, counts: true },
  },
  arrivalTime: {
    title: 'app.checklist.arrivalTime.title',
    alert: generic,
    error: 'ArrivalTimeError',
    refused: { show: 'message', closes: true },
    offline: { log: 'cause' },
    failed: { show: 'alert', log: 'cause' },
    unanswered: { closes: true },
  },
  checkin: {
    title: 'app.launcher.checkinNow',
    alert: 'app.reservation.checkinNow.error',
    error: 'CheckinError',
    refused: { show: 'alert', log: 'server-error' },
    offline: { log: 'cause' },
    failed: { show: 'alert', log: 'cause' },
    unanswered: { show: 'alert', log: 'server-error' },
  },
  departureTime: {
    title: 'app.reservation.unknownDepartureDate',
    alert: generic,
    error: 'DepartureTimeError',
    refused: { show: 'popup', log: 'cause' },
    offline: {},
    failed: { show: 'popup', log: 'cause' },
    unanswered: { closes: true, counts: true },
  },
  checkout: {
    title: 'app.launcher.checkoutNow',
    alert: generic,
    error: 'CheckoutError',
    refused: { show: 'popup', log: 'cause' },
    offline: { show: 'popup', log: 'nothing' },
    failed: { show: 'popup', log: 'nothing' },
    unanswered: { show: 'popup', log: 'cause' },
  },
};
