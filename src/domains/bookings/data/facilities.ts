import { useQuery } from '@tanstack/react-query';
import { request } from '@/app/data/client';
import { endpointUrl } from '@/app/data/endpoints';
import { park, type ResultOf } from '@/app/data/graphql';
import { type Options, present, useParkCulture, useSelectedPark } from './parks';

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

/** Restaurants, pools, the reception, doors with a lock: whatever stands at a park. */
export function useGetFacilities({
  parkCodeOverride,
  options,
}: {
  parkCodeOverride?: string | null;
  options?: Options<Facility[]>;
} = {}) {
  const selected = useSelectedPark().parkCode;
  const parkCode = parkCodeOverride || selected;
  const cultureCode = useParkCulture();
  return useQuery({
    enabled: Boolean(parkCode),
    ...options,
    queryKey: ['getfacilities', { parkCode, cultureCode }],
    queryFn: async () => {
      if (!parkCode) return [];
      const variables = { parkCode, cultureCode };
      return present((await request(endpointUrl('park'), facilitiesQuery, variables)).facilities);
    },
  });
}
