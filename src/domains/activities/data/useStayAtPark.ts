import { useGetProfile } from '@/domains/account';
import { daysUntil } from '@/i18n/dates';
import { useGetReservation } from '@/records/reservation';
import { useGetReservations } from '@/records/reservations';
import { composeFullName } from '@/records/rules/fullName';

/**
 * Returns the guest's contact details for a form, and the number of days that the guest still stays
 * at this park.
 */
export function useStayAtPark(parkCode: string) {
  const { data: profile } = useGetProfile();
  const { data: bookings } = useGetReservations();
  const stay = bookings?.activeBookings.find(
    booking =>
      booking.type !== 'META' && booking.parkCode === parkCode && booking.status !== 'CANCELLED',
  );
  const { data: reservation } = useGetReservation({
    bookingReference: stay?.bookingReference,
    includeMeta: false,
  });
  const { phone, email } = reservation?.mainTenant ?? {};
  const booker = reservation?.mainTenant ?? profile;
  return {
    /** Lead guest of the booking at this park, if there is one. */
    mainTenant: stay && reservation?.mainTenant,
    contact: {
      name: composeFullName(booker?.firstName, booker?.middleName, booker?.lastName),
      phone: phone ?? '',
      email: email ?? profile?.emailAddress ?? '',
      remarks: '',
    },
    /**
     * Number of full days until the departure, plus 1 for today. It is 1 on the day of departure.
     */
    daysLeft: stay?.departureDate ? daysUntil(stay.departureDate) : undefined,
  };
}
