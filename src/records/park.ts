import { retryUpTo } from '@/data/failures';
import { useParkQuery } from '@/data/parkService';
import { park, type ResultOf } from '@/services/graphql';
import { type AskedPark, useParkCulture } from './parks';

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

export function useGetPark({ parkCodeOverride: parkCode }: AskedPark) {
  const cultureCode = useParkCulture();
  return useParkQuery({
    cacheKey: 'getPark',
    query: parkQuery,
    outputKey: 'park',
    variables: { parkCode: parkCode ?? '', cultureCode },
    options: { retry: retryUpTo(5), enabled: Boolean(parkCode) },
  });
}
