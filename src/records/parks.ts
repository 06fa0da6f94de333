import { useContext } from 'react';
import { present, type QueryOptions, useParkQuery } from '@/data/parkService';
import { useCulture } from '@/i18n/CultureProvider';
import { park, type ResultOf } from '@/services/graphql';
import { ParkContext } from './ParkProvider';

const parksQuery = park(`
  query parks($cultureCode: String!) {
    parks(cultureCode: $cultureCode) {
      href id name appEnabled
      address { street streetNumber zipcode city country region }
      latitude longitude images appEnabledLanguages
      qualifiers { text svgURL }
    }
  }
`);

export type ParkListItem = NonNullable<NonNullable<ResultOf<typeof parksQuery>['parks']>[number]>;

export function useGetParks({ options }: { options?: QueryOptions<ParkListItem[]> } = {}) {
  const { cultureCode } = useCulture();
  return useParkQuery({
    cacheKey: 'getparks',
    query: parksQuery,
    outputKey: 'parks',
    variables: { cultureCode: cultureCode ?? '' },
    read: present,
    options: {
      ...options,
      // Delay before each retry, in milliseconds. It is long, so that a failing service has time to
      // recover.
      retryDelay: 8000,
      // Keeps the list of parks on the device for ever. A guest may arrive at the park offline,
      // months after the last start of the app.
      meta: { keepUntil: () => Number.MAX_SAFE_INTEGER },
    },
  });
}

export interface OfPark {
  parkCode: string | null | undefined;
}

/**
 * Parameter of the hooks that load a park's data. The property is required, but its value can be
 * undefined until the park is known. Nothing is loaded until then.
 */
export interface AskedPark {
  parkCodeOverride: OfPark['parkCode'];
}

/** Returns a park from the list of parks, which is loaded earlier than the park's own record. */
export function useListedPark({ parkCode }: OfPark) {
  const { data: parks } = useGetParks();
  return parks?.find(({ id }) => id && id === parkCode);
}

/**
 * Returns the selected park and its park code. Both are null until a park is selected and the list
 * of parks is loaded.
 */
export function useSelectedPark() {
  const parkCode = useContext(ParkContext);
  const { data: parks } = useGetParks();
  if (!parkCode || !parks) return { parkCode: null, park: null };
  return { parkCode, park: parks.find(({ id }) => id === parkCode) };
}

const languagesOf = (park?: ParkListItem | null) => park?.appEnabledLanguages ?? ['nl-NL'];

export function useCulturesOfSelectedPark() {
  const { park } = useSelectedPark();
  return languagesOf(park).map(cultureCode => ({
    cultureCode,
    languageCode: cultureCode.split('-')[0] ?? '',
  }));
}

export function useSelectedLanguageAvailableForPark() {
  const { cultureCode } = useCulture();
  const { park } = useSelectedPark();
  return cultureCode !== null && languagesOf(park).includes(cultureCode);
}

/** Returns the guest's language if the selected park offers it, or else English. */
export function useParkCulture() {
  const { cultureCode, FALLBACK_CULTURE } = useCulture();
  const isAvailable = useSelectedLanguageAvailableForPark();
  return isAvailable && cultureCode ? cultureCode : FALLBACK_CULTURE;
}
