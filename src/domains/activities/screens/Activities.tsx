import { type RouteProp, useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { useMetrics } from '@/analytics/metrics';
import type { RootRoutes } from '@/core/routes';
import { useText } from '@/i18n/texts';
import { StickyHeader } from '@/ui/headers/StickyHeader';
import { ScreenContainer } from '@/ui/screen/ScreenContainer';
import { ActivityNavigation } from '../components/ActivityNavigation';

export function Activities({ route }: { route: RouteProp<RootRoutes, 'Activities'> }) {
  const text = useText();
  const navigation = useNavigation();
  const { logScreenView } = useMetrics();
  useFocusEffect(useCallback(() => logScreenView('Activities'), [logScreenView]));

  return (
    <ScreenContainer>
      <StickyHeader
        title={text('app.park.funAndEntertainment')}
        showClose
        navigation={navigation}
      />
      <ActivityNavigation parkCode={route.params.parkCode} />
    </ScreenContainer>
  );
}
