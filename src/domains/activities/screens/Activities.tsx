import { type RouteProp, useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useContext } from 'react';
import { useMetrics } from '@/app/analytics/metrics';
import { StickyHeader } from '@/app/components/headers/StickyHeader';
import { ScreenContainer } from '@/app/components/screen/ScreenContainer';
import type { RootRoutes } from '@/app/core/routes';
import { useText } from '@/app/i18n/texts';
import { ParkContext } from '@/app/records/selectedPark';
import { ActivityNavigation } from '../components/ActivityNavigation';

/** What there is to do at a park. */
export function Activities({ route }: { route: RouteProp<RootRoutes, 'Activities'> }) {
  const text = useText();
  const navigation = useNavigation();
  const selected = useContext(ParkContext);
  const { logScreenView } = useMetrics();
  useFocusEffect(useCallback(() => logScreenView('Activities'), [logScreenView]));

  return (
    <ScreenContainer>
      <StickyHeader
        title={text('app.park.funAndEntertainment')}
        showClose
        navigation={navigation}
      />
      <ActivityNavigation parkCode={route.params?.parkCode || selected} />
    </ScreenContainer>
  );
}
