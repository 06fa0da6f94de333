import { present, useParkQuery } from '@/data/parkService';
import { useParkCulture } from '@/records/parks';
import { park, type ResultOf } from '@/services/graphql';

const poiQuery = park(`
  query poi($parkCode: String, $cultureCode: String!) {
    poi(parkCode: $parkCode, cultureCode: $cultureCode) {
      isEvent isLocationWithEvents id name description website ticketsWebsite ticketsAvailable
      address { street streetNumber zipcode city }
      location { latitude longitude }
      categories media
      activities { id description dates { type date } categories name media }
      dates { type date }
    }
  }
`);

export type POI = NonNullable<ResultOf<typeof poiQuery>['poi']>[number];
export type POIActivity = NonNullable<POI['activities']>[number];
export type POIDate = NonNullable<POI['dates']>[number];

/** Returns the places and events around a park. */
export function useGetPOI({ parkCode }: { parkCode: string }) {
  const cultureCode = useParkCulture();
  return useParkQuery({
    cacheKey: 'getpois',
    query: poiQuery,
    outputKey: 'poi',
    variables: { parkCode, cultureCode },
    read: present,
    options: { enabled: parkCode !== '' },
  });
}
