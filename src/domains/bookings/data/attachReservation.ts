import { useAuthorizedMutation } from '@/data/authorizedMutation';
import { useGetReservations } from '@/records/reservations';
import { booking } from '@/services/graphql';

const attachReservation = booking(`
  mutation attachReservation($variables: AttachReservationRequest) {
    attachReservation(attachReservationRequest: $variables) {
      success statusCode maskedEmail errorMessage priceHasChanged
    }
  }
`);

/**
 * Time after which the service's list of bookings contains a booking that was just added, in
 * milliseconds.
 */
export const LISTING = 3000;

const attached = {
  success: true,
  statusCode: null,
  maskedEmail: null,
  errorMessage: null,
  priceHasChanged: null,
};

/** Adds an existing booking to the guest's account. */
export function useAttachReservation() {
  const { refetch } = useGetReservations();
  return useAuthorizedMutation({
    clientEndpoint: 'booking',
    outputKey: 'attachReservation',
    query: attachReservation,
    requiredParams: ['bookingReference'],
    async readBack({ bookingReference }, failure) {
      if (failure) await new Promise(resolve => setTimeout(resolve, LISTING));
      const { data, isError } = await refetch();
      const isListed = Object.values(data ?? {})
        .flat()
        .some(entry => entry.bookingReference === bookingReference);
      return isListed && !isError ? attached : null;
    },
  });
}
