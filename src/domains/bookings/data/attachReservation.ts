import { useAuthorizedMutation } from '@/app/data/authorizedMutation';
import { booking } from '@/app/data/graphql';

const attachReservation = booking(`
  mutation attachReservation($variables: AttachReservationRequest) {
    attachReservation(attachReservationRequest: $variables) {
      success statusCode maskedEmail errorMessage priceHasChanged
    }
  }
`);

/** Links a booking that was made elsewhere to the guest's account. */
export const useAttachReservation = () =>
  useAuthorizedMutation({
    clientEndpoint: 'booking',
    outputKey: 'attachReservation',
    query: attachReservation,
    requiredParams: ['bookingReference'],
  });
