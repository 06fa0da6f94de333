import { generateGuid } from '@/core/random';
import { isUnconfirmed } from '@/data/failures';
import { present, useParkMutation, useParkQuery } from '@/data/parkService';
import { useCulture } from '@/i18n/CultureProvider';
import { NoResponseError } from '@/services/client';
import { park, type ResultOf, type VariablesOf } from '@/services/graphql';

const restaurantInfo = park(`
  query restaurantInfo($restaurantId: String!, $cultureCode: String!) {
    restaurantInfo(restaurantId: $restaurantId, cultureCode: $cultureCode) { maxGuests }
  }
`);

const tableAvailability = park(`
  query tableAvailability($restaurantId: String!, $date: String!, $guests: Int!) {
    tableAvailability(restaurantId: $restaurantId, date: $date, guests: $guests) { timeslot }
  }
`);

const blockTable = park(`
  mutation blockTable($request: BlockRequest) {
    blockTable(blockRequest: $request) { status }
  }
`);

const bookTable = park(`
  mutation bookTable($request: BookRequest, $languageCode: String) {
    bookTable(bookRequest: $request, languageCode: $languageCode) {
      status error_code error_explanation field
    }
  }
`);

export type BookRequest = NonNullable<VariablesOf<typeof bookTable>['request']>;
export type BlockTableResult = NonNullable<ResultOf<typeof blockTable>['blockTable']>;
export type BookTableResult = NonNullable<ResultOf<typeof bookTable>['bookTable']>;

/**
 * Returns the restaurant's settings for reservations. `restaurantId` is the facility's
 * `reservationId`.
 */
export function useGetRestaurantInfo({ restaurantId }: { restaurantId: string }) {
  const { cultureCode } = useCulture();
  return useParkQuery({
    cacheKey: 'getrestaurantinfo',
    query: restaurantInfo,
    outputKey: 'restaurantInfo',
    variables: { restaurantId, cultureCode: cultureCode ?? '' },
    read: info => info,
    options: { enabled: restaurantId !== '' },
  });
}

export const tableAvailabilityKey = 'gettableavailability';

/** Returns the times at which a table is free on a day. Sends no request until a day is chosen. */
export const useGetTablebookingAvailability = (
  restaurantId: string,
  guests: number,
  day?: string,
) =>
  useParkQuery({
    cacheKey: tableAvailabilityKey,
    query: tableAvailability,
    outputKey: 'tableAvailability',
    variables: { restaurantId, date: day ?? '', guests },
    read: present,
    options: { enabled: day !== undefined },
  });

export function useBookTable() {
  const { languageCode } = useCulture();
  const { mutateAsync: block } = useParkMutation({ query: blockTable, outputKey: 'blockTable' });
  const { mutateAsync: book } = useParkMutation({ query: bookTable, outputKey: 'bookTable' });

  return {
    /**
     * Blocks a table, so that nobody else can reserve it, and then reserves it. `isAgain` is true
     * if an earlier attempt may have succeeded.
     */
    async makeBooking(wish: Omit<BookRequest, 'device_id'>, isAgain: boolean) {
      const request = { ...wish, device_id: generateGuid() };
      const { restaurant_id, guests, timeslot, device_id } = request;
      const blockResult = await block({
        request: { restaurant_id, guests, timeslot, device_id },
      }).catch(failure => {
        // If no response arrives, throws an ordinary error, so that the guest reads that the
        // reservation has failed. This first request only blocks the table, so nothing is reserved
        // yet.
        throw isUnconfirmed(failure) ? new Error('No table held') : failure;
      });
      // If the service reports a duplicate, the earlier attempt has probably reserved a table.
      // Stops here, so that no second table is reserved. After this error, the guest reads that the
      // reservation may have succeeded.
      if (isAgain && blockResult.status === 'duplicate_reservation') throw new NoResponseError();
      return { blockResult, bookResult: await book({ request, languageCode }) };
    },
  };
}
