import { type RouteProp, useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { useMetrics } from '@/analytics/metrics';
import type { RootRoutes } from '@/core/routes';
import { useCulture } from '@/i18n/CultureProvider';
import { AwaitedScreen } from '@/ui/content/Awaited';
import { PopupProvider } from '@/ui/popup/PopupProvider';
import { type ParkActivity, useGetActivities } from '../data/activities';
import { ActivityPage } from './ActivityPage';

/** Minimum length of a description, in characters. Shorter ones are placeholders. */
const SHORTEST_TEXT = 5;

/** Shows an activity, and lets the guest sign up or add it to the calendar. */
export function ActivitiesDetail({ route }: { route: RouteProp<RootRoutes, 'ActivitiesDetail'> }) {
  const { id, parkCode } = route.params;
  const navigation = useNavigation();
  const { query } = useGetActivities({ parkCodeOverride: parkCode });
  const found = query.data?.find(each => each.id === id);
  // Keeps showing the open activity after midnight, when the new programme no longer contains the
  // activities of the day before.
  const [activity, setActivity] = useState(found);
  if (found && found !== activity) setActivity(found);

  const isGone = !activity && query.isSuccess && !query.isFetching;
  useEffect(() => {
    if (isGone) navigation.goBack();
  }, [isGone, navigation]);
  useReports(activity, parkCode);

  if (activity) {
    return (
      <PopupProvider>
        <ActivityPage activity={activity} parkCode={parkCode} />
      </PopupProvider>
    );
  }
  return <AwaitedScreen query={query} />;
}

function useReports(activity: ParkActivity | undefined, parkCode: string) {
  const { logEvent, logScreenView } = useMetrics();
  const { cultureCode } = useCulture();
  const { id, name, description } = activity ?? {};
  useFocusEffect(
    useCallback(() => {
      if (id) logScreenView('ActivitiesDetail', [id]);
    }, [logScreenView, id]),
  );
  const isShown = activity !== undefined;
  const isMissing = (description?.length ?? 0) < SHORTEST_TEXT;
  useEffect(() => {
    if (!isShown) return;
    const params = { id, name, culture: cultureCode, park_code: parkCode };
    logEvent('ShowActivity', { type: 'Activity', ...params });
    if (isMissing) logEvent('MissingContent', { type: 'F&E', ...params });
  }, [logEvent, isShown, isMissing, id, name, cultureCode, parkCode]);
}
