import { type UseQueryOptions, useQuery } from '@tanstack/react-query';
import { request } from '@/app/data/client';
import { endpointUrl } from '@/app/data/endpoints';
import { park, type ResultOf } from '@/app/data/graphql';

const appSettingsQuery = park(`
  query appSettings {
    appSettings { festivities { snow christmas valentine easter birthday } }
  }
`);

type AppSettings = NonNullable<ResultOf<typeof appSettingsQuery>['appSettings']>;

/** What the operator celebrates everywhere, asked once at each start. Demo builds ask too. */
export const useAppSettings = ({
  options,
}: {
  options?: Omit<UseQueryOptions<AppSettings>, 'queryKey' | 'queryFn'>;
} = {}) =>
  useQuery({
    staleTime: 0,
    gcTime: 0,
    ...options,
    queryKey: ['getappfestivitiessettings'],
    queryFn: async () => {
      const { appSettings } = await request(endpointUrl('park'), appSettingsQuery, {});
      if (!appSettings) throw new Error('No settings');
      return appSettings;
    },
  });
