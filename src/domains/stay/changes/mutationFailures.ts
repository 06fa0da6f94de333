import type { EventKey } from '@/analytics/events';
import type { MessageId } from '@/i18n/texts';

/** Mutations that the bottom sheets of this domain send. */
export type StayChange = 'ice' | 'arrivalTime' | 'checkin' | 'departureTime' | 'checkout';

/**
 * Ways in which a mutation can fail. "refused" means that the service has responded, but hasn't
 * saved the change. "failed" means that the request ended with an error. "unanswered" happens only
 * in demo builds, which send no request.
 */
export type MutationFailure = 'refused' | 'offline' | 'failed' | 'unanswered';

interface Reaction {
  /**
   * Shows an alert with a fixed text ("alert"), an alert with the service's message ("message"), or
   * a popup that quotes the service's message ("popup").
   */
  show?: 'alert' | 'message' | 'popup';
  /** Reason that the analytics event contains: the actual error, a fixed text, or none. */
  log?: 'cause' | 'server-error' | 'nothing';
  /**
   * Reloads the booking and closes the sheet although the mutation has failed, for example when the
   * service has rejected an arrival time.
   */
  closes?: true;
  /**
   * Treats the mutation as successful, so no error is shown or logged. This is only for
   * "unanswered", which happens in demo builds.
   */
  counts?: true;
}

interface Reactions extends Record<MutationFailure, Reaction> {
  /** Title of the sheet. It is added to the message if the guest has already closed the sheet. */
  title: MessageId;
  alert: MessageId;
  error?: EventKey;
}

const generic = 'app.forms.tablebooking.error.generic';

/**
 * Reactions of each bottom sheet to a failed mutation. Some failures need no message here: if the
 * phone is offline or the sign-in has expired, another part of the app already informs the guest.
 */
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
