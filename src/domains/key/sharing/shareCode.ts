import { useAuthorizedMutation } from '@/data/authorizedMutation';
import { useAuthorizedQuery } from '@/data/authorizedQuery';
import { booking } from '@/services/graphql';

const keyShareCode = booking(`
  mutation keyShareCode($variables: String) {
    keyShareCode(reservationId: $variables) {
      code id codeCreatedDate codeExpiryDate useLimit state
    }
  }
`);

const bookingGuests = booking(`
  query bookingGuests($reservationId: String!) {
    bookingGuests(reservationId: $reservationId) { id firstName middleName lastName }
  }
`);

/** Requests a new code with which the guest can share the digital key of a booking. */
export const useKeyShareCode = () =>
  useAuthorizedMutation({
    clientEndpoint: 'booking',
    outputKey: 'keyShareCode',
    query: keyShareCode,
  });

/** Loads the guests who have accepted the shared key of a booking. */
export const useGetBookingGuests = ({ bookingReference = '' }: { bookingReference?: string }) =>
  useAuthorizedQuery({
    clientEndpoint: 'booking',
    cacheKey: 'getBookingGuests',
    cacheParams: { bookingReference },
    query: bookingGuests,
    outputKey: 'bookingGuests',
    variables: { reservationId: bookingReference },
    options: { enabled: bookingReference !== '' },
  });
