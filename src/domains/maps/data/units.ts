import { present, useParkQuery } from '@/data/parkService';
import { park, type ResultOf } from '@/services/graphql';

const unitsQuery = park(`
  query units($parkCode: String!) {
    units(parkCode: $parkCode) { houseNumber lat lon unitTypeIndicator lockType }
  }
`);

export type ParkUnit = NonNullable<NonNullable<ResultOf<typeof unitsQuery>['units']>[number]>;

/** Returns the numbers and coordinates of all accommodations and pitches at a park. */
export const useGetUnits = ({ parkCode }: { parkCode: string }) =>
  useParkQuery({
    cacheKey: 'getunits',
    query: unitsQuery,
    outputKey: 'units',
    variables: { parkCode },
    read: present,
    options: { retryDelay: 8000 },
  });
