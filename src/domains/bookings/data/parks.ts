import { type UseQueryOptions, useQuery, useQueryClient } from '@tanstack/react-query';
import { useContext } from 'react';
import { brand } from '@/app/core/brand';
import { request } from '@/app/data/client';
import { endpointUrl } from '@/app/data/endpoints';
import { park, type ResultOf } from '@/app/data/graphql';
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

export type Options<Data> = Omit<UseQueryOptions<Data>, 'queryKey' | 'queryFn'>;

export const present = <Item>(list: (Item | null)[] | null) =>
  (list ?? []).filter(item => item !== null);

export function useGetParks({ options }: { options?: Options<ParkListItem[]> } = {}) {
  const { cultureCode } = useCulture();
  const queryClient = useQueryClient();
  return useQuery({
    ...options,
    // Parks in another language are better than none: without a connection the app would stop.
    initialData: () =>
      queryClient
        .getQueriesData<ParkListItem[]>({ queryKey: ['getparks'] })
        .find(([, parks]) => parks?.length)?.[1],
    initialDataUpdatedAt: 0,
    // The app blocks itself while this list is missing: it gives the service time to recover.
    retryDelay: 8000,
    queryKey: ['getparks', { cultureCode }],
    queryFn: async () => {
      const variables = { cultureCode: cultureCode ?? '' };
      return present((await request(endpointUrl('park'), parksQuery, variables)).parks);
    },
  });
}

export function useSelectedPark() {
  const parkCode = useContext(ParkContext);
  const { data: parks } = useGetParks();
  if (!parkCode || !parks) return { parkCode: null, park: null };
  return { parkCode, park: parks.find(({ id }) => id === parkCode) };
}

export function useCulturesOfSelectedPark() {
  const { park } = useSelectedPark();
  const cultures = park?.appEnabledLanguages ?? ['nl-NL'];
  return cultures.map(cultureCode => ({
    cultureCode,
    languageCode: cultureCode.split('-')[0] ?? '',
  }));
}

export function useSelectedLanguageAvailableForPark() {
  const { cultureCode } = useCulture();
  return useCulturesOfSelectedPark().some(culture => culture.cultureCode === cultureCode);
}

/** The guest's language where the selected park offers it, else English. */
export function useParkCulture() {
  const { cultureCode, FALLBACK_CULTURE } = useCulture();
  return useSelectedLanguageAvailableForPark() && cultureCode ? cultureCode : FALLBACK_CULTURE;
}

export function useGetPark({
  parkCodeOverride,
  options,
}: {
  parkCodeOverride?: string | null;
  options?: Options<Park>;
} = {}) {
  const selected = useSelectedPark().parkCode;
  const parkCode = parkCodeOverride || selected;
  const cultureCode = useParkCulture();
  return useQuery({
    ...options,
    queryKey: ['getPark', { parkCode, cultureCode }],
    queryFn: async () => {
      const variables = { parkCode: parkCode ?? '', cultureCode };
      const answer = await request(endpointUrl('park'), parkQuery, variables);
      if (!answer.park) throw new Error('No such park');
      return answer.park;
    },
    // The park that showed stays until the new one is there.
    placeholderData: previous => previous,
    retry: 5,
    enabled: Boolean(parkCode),
  });
}

export function useGetUnitTypes({
  parkCode,
  options,
}: {
  parkCode?: string | null;
  options?: Options<UnitType[]>;
} = {}) {
  const selected = useSelectedPark().parkCode;
  const code = parkCode || selected;
  const { cultureCode } = useCulture();
  return useQuery({
    ...options,
    queryKey: ['getUnitTypes', { parkCode: code, cultureCode, brand }],
    queryFn: async () => {
      const variables = { parkCode: code ?? '', cultureCode: cultureCode ?? '', brand };
      return present((await request(endpointUrl('park'), unitTypesQuery, variables)).unitTypes);
    },
    enabled: Boolean(code),
  });
}
