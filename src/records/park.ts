import { retryUpTo } from '@/data/failures';
import { type QueryOptions, useParkQuery } from '@/data/parkService';
import { park, type ResultOf } from '@/services/graphql';
import { useParkAndCulture } from './parks';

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

export type Park = NonNullable<ResultOf<typeof parkQuery>['park']>;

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
