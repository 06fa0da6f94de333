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
      // The app blocks itself while this list is missing: it gives the service time to recover.
      retryDelay: 8000,
    },
  });
}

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

/** The selected park's code, and the guest's language where that park offers it, else English. */
export function useParkAndCulture() {
  const { cultureCode, FALLBACK_CULTURE } = useCulture();
  const { parkCode, park } = useSelectedPark();
  const isAvailable = cultureCode !== null && languagesOf(park).includes(cultureCode);
  return { parkCode, isAvailable, cultureCode: isAvailable ? cultureCode : FALLBACK_CULTURE };
}

export const useSelectedLanguageAvailableForPark = () => useParkAndCulture().isAvailable;
export const useParkCulture = () => useParkAndCulture().cultureCode;
