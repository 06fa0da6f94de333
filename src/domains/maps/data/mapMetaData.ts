import { useParkQuery } from '@/data/parkService';
import { useCulture } from '@/i18n/CultureProvider';
import { park, type ResultOf } from '@/services/graphql';

const metaDataQuery = park(`
  query mapMetaData($parkCode: String, $countryCode: String!) {
    mapMetaData(parkCode: $parkCode, countryCode: $countryCode) {
      zoomThresholds { unitsVisibleSmall unitsVisibleLarge scaleMarkersBasedOnProximity }
      categories { id icon text }
    }
  }
`);

export type ParkMapMetaData = NonNullable<ResultOf<typeof metaDataQuery>['mapMetaData']>;

/** Returns the categories of a park's map, and the zoom levels at which markers are visible. */
export function useGetMapMetaData({ parkCodeOverride: parkCode }: { parkCodeOverride: string }) {
  const { languageCode } = useCulture();
  return useParkQuery({
    cacheKey: 'getmapmetadata',
    query: metaDataQuery,
    outputKey: 'mapMetaData',
    variables: { parkCode, countryCode: languageCode ?? '' },
  });
}
