import { useEffect } from 'react';
import { useMetrics } from '@/analytics/metrics';
import { useGuestType } from '@/domains/account';
import { useMessageList, useMessageListUpdater } from '@/domains/device';
import { fromUnixNumber, getFormattedDate } from '@/i18n/dates';
import { useText } from '@/i18n/texts';
import { useGetReservation } from '@/records/reservation';
import type { ReservationRecord } from '@/records/reservationRecord';
import { useUser } from '@/session/userContext';

const dateOf = (seconds?: number | null) =>
  seconds ? getFormattedDate(fromUnixNumber(seconds)) : null;

/** Returns the booking's details for analytics. */
const describe = (reservation: ReservationRecord | undefined) => ({
  booking_reference: reservation?.bookingReference ?? null,
  park_reservation: reservation?.parkCode ?? null,
  arrival_date: dateOf(reservation?.arrivalDate),
  departure_date: dateOf(reservation?.departureDate),
  accommodation_type: reservation?.unitTypeIndicator ?? null,
});

/**
 * Reports the current booking to analytics. After the check-in, it also adds a message to the
 * message centre, which says that the reception needs a proof of identity.
 */
export function useBookingMonitor() {
  const { userState, isLoggedIn, isAuthorized } = useUser();
  const { setUserProperty } = useMetrics();
  const { data: reservation } = useGetReservation({});
  const guestType = useGuestType({ reservation, isLoggedIn });
  const isStarted = userState !== 'initial';

  useEffect(() => {
    if (!isStarted) return;
    const properties = {
      ...describe(reservation),
      booker_type: guestType,
      user_loggedin: isLoggedIn ? 'yes' : 'no',
      user_authorized: isAuthorized ? 'yes' : 'no',
    };
    for (const [name, value] of Object.entries(properties)) setUserProperty(name, value);
  }, [isStarted, isLoggedIn, isAuthorized, reservation, guestType, setUserProperty]);

  const text = useText();
  const messages = useMessageList();
  const { addNotification } = useMessageListUpdater();
  const { status, lockType, bookingReference } = reservation ?? {};
  const needsNotice =
    isStarted &&
    status === 'ARRIVED' &&
    Boolean(lockType) &&
    !messages.some(
      message =>
        message.messageType === 'identification' && message.bookingReference === bookingReference,
    );

  useEffect(() => {
    if (!needsNotice) return;
    addNotification({
      title: text('app.messages.identification.title'),
      text: text('app.messages.identification.text'),
      label: 'booking-info',
      messageType: 'identification',
      bookingReference: bookingReference ?? undefined,
    });
  }, [needsNotice, bookingReference, text, addNotification]);
}
