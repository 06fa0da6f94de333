import { type QueryOptions, useParkQuery } from '@/data/parkService';
import { park, type ResultOf } from '@/services/graphql';

const appSettingsQuery = park(`
  query appSettings {
    appSettings { festivities { snow christmas valentine easter birthday } }
  }
`);

type AppSettings = NonNullable<ResultOf<typeof appSettingsQuery>['appSettings']>;

/** Loads the festivities that apply to all parks, once at each start of the app. */
export const useAppSettings = ({ options }: { options?: QueryOptions<AppSettings> } = {}) =>
  useParkQuery({
    cacheKey: 'getappfestivitiessettings',
    query: appSettingsQuery,
    outputKey: 'appSettings',
    variables: {},
    options: { staleTime: 0, gcTime: 0, ...options },
  });
