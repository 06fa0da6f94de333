import { useContext } from 'react';
import { brand } from '@/app/core/brand';
import { retryUpTo } from '@/app/data/failures';
import { park, type ResultOf } from '@/app/data/graphql';
import { present, type QueryOptions, useParkQuery } from '@/app/data/parkService';
import { useCulture } from '@/app/i18n/CultureProvider';
import { ParkContext } from './selectedPark';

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

const parkQuery = park(`
  query park($parkCode: String!, $cultureCode: String!) {
    park(parkCode: $parkCode, cultureCode: $cultureCode) {
      id name appEnabled
      address { street streetNumber zipcode city country region }
      latitude longitude email phone whatsapp covidForm
      otherPhones { number description }
      phoneSmartlockHelp images description media allowAccommodationNavigation
      festivities { snow christmas valentine easter }
      interactiveMapEnabled
      featureGroups { id name sortOrder features { name sortOrder } }
      digitalCleaningTasks
    }
  }
`);

const unitTypesQuery = park(`
  query unitTypes($parkCode: String!, $cultureCode: String!, $brand: Brand!) {
    unitTypes(parkCode: $parkCode, cultureCode: $cultureCode, brand: $brand) {
      code name area images indoorMaps maxPeople maxAdults maxChildren maxBabycots
      defaultChildChairs numberOfBedrooms numberOfBathrooms
      featureGroups { id name value sortOrder features { name value sortOrder } }
    }
  }
`);

export type ParkListItem = NonNullable<NonNullable<ResultOf<typeof parksQuery>['parks']>[number]>;
export type Park = NonNullable<ResultOf<typeof parkQuery>['park']>;
export type UnitType = NonNullable<
  NonNullable<ResultOf<typeof unitTypesQuery>['unitTypes']>[number]
>;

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
function useParkAndCulture() {
  const { cultureCode, FALLBACK_CULTURE } = useCulture();
  const { parkCode, park } = useSelectedPark();
  const isAvailable = cultureCode !== null && languagesOf(park).includes(cultureCode);
  return { parkCode, isAvailable, cultureCode: isAvailable ? cultureCode : FALLBACK_CULTURE };
}

export const useSelectedLanguageAvailableForPark = () => useParkAndCulture().isAvailable;
export const useParkCulture = () => useParkAndCulture().cultureCode;

export function useGetPark({
  parkCodeOverride,
  options,
}: {
  parkCodeOverride?: string | null;
  options?: QueryOptions<Park>;
} = {}) {
  const selected = useParkAndCulture();
  const parkCode = parkCodeOverride || selected.parkCode;
  return useParkQuery({
    cacheKey: 'getPark',
    query: parkQuery,
    outputKey: 'park',
    variables: { parkCode: parkCode ?? '', cultureCode: selected.cultureCode },
    options: {
      ...options,
      // The park that showed stays until the new one is there.
      placeholderData: previous => previous,
      retry: retryUpTo(5),
      enabled: Boolean(parkCode),
    },
  });
}

export function useGetUnitTypes({
  parkCode,
  options,
}: {
  parkCode?: string | null;
  options?: QueryOptions<UnitType[]>;
} = {}) {
  const selected = useSelectedPark().parkCode;
  const code = parkCode || selected;
  const { cultureCode } = useCulture();
  return useParkQuery({
    cacheKey: 'getUnitTypes',
    query: unitTypesQuery,
    outputKey: 'unitTypes',
    variables: { parkCode: code ?? '', cultureCode: cultureCode ?? '', brand },
    read: present,
    options: { ...options, enabled: Boolean(code) },
  });
}
