import { brand } from '@/core/brand';
import { present, useParkQuery } from '@/data/parkService';
import { useCulture } from '@/i18n/CultureProvider';
import { park, type ResultOf } from '@/services/graphql';
import type { OfPark } from './parks';
import type { ReservationRecord } from './reservationRecord';

const unitTypesQuery = park(`
  query unitTypes($parkCode: String!, $cultureCode: String!, $brand: Brand!) {
    unitTypes(parkCode: $parkCode, cultureCode: $cultureCode, brand: $brand) {
      code name area images indoorMaps maxPeople maxAdults maxChildren maxBabycots
      defaultChildChairs numberOfBedrooms numberOfBathrooms
      featureGroups { id name value sortOrder features { name value sortOrder } }
    }
  }
`);

export type UnitType = NonNullable<
  NonNullable<ResultOf<typeof unitTypesQuery>['unitTypes']>[number]
>;

export function useGetUnitTypes({ parkCode }: OfPark) {
  const { cultureCode } = useCulture();
  return useParkQuery({
    cacheKey: 'getUnitTypes',
    query: unitTypesQuery,
    outputKey: 'unitTypes',
    variables: { parkCode: parkCode ?? '', cultureCode: cultureCode ?? '', brand },
    read: present,
    options: { enabled: Boolean(parkCode) },
  });
}

/**
 * Returns the accommodation type of a booking. `unitType` is undefined until the park's
 * accommodation types are loaded.
 */
export function useUnitType({ parkCode, accommodationCode }: ReservationRecord = {}) {
  const query = useGetUnitTypes({ parkCode });
  const unitType = query.data?.find(({ code }) => code && code === accommodationCode);
  return { unitType, isPending: query.isPending, query };
}
