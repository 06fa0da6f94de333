import { useAuthorizedQuery } from '@/app/data/authorizedQuery';
import { booking } from '@/app/data/graphql';
import { useSelectedPark } from '@/app/records/parks';
import { useGetReservation } from '@/app/records/reservation';

const pinCodeQuery = booking(`
  query pinCode($bookingReference: String) { pinCode(bookingReference: $bookingReference) }
`);

/** The code that opens the facilities' doors with a keypad. It is kept in memory alone. */
export function useGetPinCode({
  bookingReference,
  parkCode,
}: {
  bookingReference?: string;
  parkCode?: string;
} = {}) {
  const { data: reservation } = useGetReservation({ bookingReference, includeMeta: false });
  const selected = useSelectedPark().parkCode;
  const variables = { bookingReference: bookingReference || reservation?.bookingReference };
  const hasPark = Boolean(parkCode || selected);
  return useAuthorizedQuery({
    clientEndpoint: 'booking',
    cacheKey: 'getPinCode',
    cacheParams: variables,
    query: pinCodeQuery,
    outputKey: 'pinCode',
    variables,
    options: {
      enabled: hasPark && reservation?.featuresEnabled?.pinCode !== false,
      meta: { secret: true },
    },
  });
}
