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

/** Which kinds of places a park's map can show, and from which zoom on what. */
export function useGetMapMetaData({ parkCodeOverride: parkCode }: { parkCodeOverride: string }) {
  const { languageCode } = useCulture();
  return useParkQuery({
    cacheKey: 'getmapmetadata',
    query: metaDataQuery,
    outputKey: 'mapMetaData',
    variables: { parkCode, countryCode: languageCode ?? '' },
  });
}
