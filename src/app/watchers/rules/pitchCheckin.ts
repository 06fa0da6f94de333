import type { ReservationRecord } from '@/records/reservationRecord';
import type { UserState } from '@/session/userContext';

interface Situation {
  reservation: ReservationRecord | undefined;
  userState: UserState;
  /** The pitch at which the guest stands. */
  pitch: string;
  blockingTasks: number;
  /** Unix seconds. */
  now: number;
}

export interface Refusal {
  /** For analytics. */
  reason: string;
  /** What the guest is told, if anything. */
  popup?:
    | 'bookingNotFound'
    | 'notLoaded'
    | 'incorrectSpot'
    | 'alreadyCheckedIn'
    | 'tooEarly'
    | 'blockingTasks';
}

/** Why the guest can't check in at this pitch; null when nothing is in the way. */
export function refusePitchCheckin(situation: Situation): Refusal | null {
  const { reservation, userState, pitch, blockingTasks, now } = situation;
  if (!reservation) {
    return userState === 'onboarded'
      ? { reason: 'booking-not-found', popup: 'bookingNotFound' }
      : { reason: 'no-booking-found' };
  }
  // The list does not know whether the code checks in.
  if (!reservation.type) return { reason: 'booking-not-loaded', popup: 'notLoaded' };
  const { featuresEnabled, unitCode, status, accommodationReadyDateTime: ready } = reservation;
  if (!featuresEnabled) return { reason: 'shared-booking-not-allowed' };
  if (featuresEnabled.checkIn?.qrCode !== true) return { reason: 'check-in-disabled' };
  if ((unitCode ?? '') !== pitch) return { reason: 'incorrect-spot', popup: 'incorrectSpot' };
  if (status === 'ARRIVED' || status === 'DEPARTED') {
    return { reason: 'already-checked-in', popup: 'alreadyCheckedIn' };
  }
  if (status === 'PROVISIONAL') return { reason: 'provisional-booking' };
  if (!ready || ready > now) return { reason: 'too-early', popup: 'tooEarly' };
  if (blockingTasks !== 0) return { reason: 'blocking-tasks', popup: 'blockingTasks' };
  return null;
}
