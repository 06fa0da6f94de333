import { type RouteProp, useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useMetrics } from '@/analytics/metrics';
import type { RootRoutes } from '@/core/routes';
import { AwaitedScreen } from '@/ui/content/Awaited';
import { RegionEvent } from '../components/RegionEvent';
import { useGetPOI } from '../data/poi';
import { isMissing, useContentEvent } from '../data/useContentEvent';
import { findEvent } from '../rules/poi';

export function InTheRegionEventDetail({
  route,
}: {
  route: RouteProp<RootRoutes, 'InTheRegionEventDetail'>;
}) {
  const { id, parkCode } = route.params;
  const { logScreenView } = useMetrics();
  const query = useGetPOI({ parkCode });
  const event = query.data && findEvent(query.data, id);
  useFocusEffect(
    useCallback(() => {
      if (id) logScreenView('InTheRegionEventDetail', [id]);
    }, [logScreenView, id]),
  );
  useContentEvent('MissingContent', Boolean(event) && isMissing(event?.description), {
    type: 'POI event',
    id,
    name: event?.name,
  });

  if (!query.data) return <AwaitedScreen query={query} />;
  return <RegionEvent pois={query.data} id={id} />;
}
