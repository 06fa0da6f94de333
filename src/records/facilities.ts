import { present, useParkQuery } from '@/data/parkService';
import { park, type ResultOf } from '@/services/graphql';
import { type AskedPark, useParkCulture } from './parks';

const facilitiesQuery = park(`
  query facilities($parkCode: String!, $cultureCode: String!) {
    facilities(parkCode: $parkCode, cultureCode: $cultureCode) {
      id name reservationId numberOfActivitiesToday latitude longitude distance website
      openingHours { id date displayHint description startTime endTime }
      ticketsAvailableAtReception displayRank categories media description lockType
      mapMetaData { filters keywords types icon isAssumption }
      accessTimeArrivalDay accessTimeDepartureDay
    }
  }
`);

export type Facility = NonNullable<
  NonNullable<ResultOf<typeof facilitiesQuery>['facilities']>[number]
>;

/**
 * Loads a park's facilities, for example its restaurants, its pool, its reception and its doors
 * with a lock.
 */
export function useGetFacilities({ parkCodeOverride: parkCode }: AskedPark) {
  const cultureCode = useParkCulture();
  return useParkQuery({
    cacheKey: 'getfacilities',
    query: facilitiesQuery,
    outputKey: 'facilities',
    variables: { parkCode: parkCode ?? '', cultureCode },
    read: present,
    options: { enabled: Boolean(parkCode) },
  });
}
