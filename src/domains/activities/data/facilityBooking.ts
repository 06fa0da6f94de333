import { present, useParkMutation, useParkQuery } from '@/data/parkService';
import { park, type ResultOf, type VariablesOf } from '@/services/graphql';
import { dayAfter } from '../rules/programme';
import { useReserveLanguage } from './reserveLanguage';

/** Length of every reservation of a facility, in minutes. */
export const FACILITY_RESERVATION_DURATION = 60;

const facilityMetaQuery = park(`
  query facilityMeta($reservationId: String!, $cultureCode: String!) {
    facilityMeta(reservationId: $reservationId, cultureCode: $cultureCode) {
      amount amountMaximum amountMinimum description placesSingle placesPlural daysInAdvanceMax
    }
  }
`);

const availabilityQuery = park(`
  query facilityBookingAvailability($reservationId: String!, $dateFrom: String!, $dateTill: String!) {
    facilityBookingAvailability(
      reservationId: $reservationId, dateFrom: $dateFrom, dateTill: $dateTill
    ) { timeslot amountOfAssets }
  }
`);

const bookFacility = park(`
  mutation bookFacility($request: FacilityBookRequest, $languageCode: FacilityBookLanguageType) {
    bookFacility(bookRequest: $request, languageCode: $languageCode) { status messages }
  }
`);

export type FacilityMeta = NonNullable<ResultOf<typeof facilityMetaQuery>['facilityMeta']>;
export type FacilityBookRequest = NonNullable<VariablesOf<typeof bookFacility>['request']>;

/**
 * Returns how many places of a facility guests can reserve, and what a place is called, such as
 * "boat".
 */
export function useGetFacilityMetaData({ reservationId }: { reservationId: string }) {
  const cultureCode = useReserveLanguage();
  return useParkQuery({
    cacheKey: 'getfacilitymetadata',
    query: facilityMetaQuery,
    outputKey: 'facilityMeta',
    variables: { reservationId, cultureCode },
    options: { enabled: reservationId !== '' },
  });
}

export const availabilityKey = 'getfacilitybookingavailability';

/** Returns the free hours of a day. Sends no request until a day is chosen. */
export const useGetFacilityBookingAvailability = (reservationId: string, day?: string) =>
  useParkQuery({
    cacheKey: availabilityKey,
    query: availabilityQuery,
    outputKey: 'facilityBookingAvailability',
    variables: { reservationId, dateFrom: day ?? '', dateTill: day ? dayAfter(day, 1) : '' },
    read: present,
    options: { enabled: day !== undefined },
  });

export const useBookFacility = () =>
  useParkMutation({ query: bookFacility, outputKey: 'bookFacility' });
