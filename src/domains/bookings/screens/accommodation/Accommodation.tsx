import { type RouteProp, useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { useMetrics } from '@/analytics/metrics';
import type { RootRoutes } from '@/core/routes';
import { useText } from '@/i18n/texts';
import { useGetPark } from '@/records/park';
import { useGetReservation } from '@/records/reservation';
import { useUnitType } from '@/records/unitTypes';
import { AwaitedPage } from '@/ui/content/Awaited';
import { StickyHeader } from '@/ui/headers/StickyHeader';
import { PopupProvider } from '@/ui/popup/PopupProvider';
import { ScreenContainer } from '@/ui/screen/ScreenContainer';
import { type TopTab, TopTabNavigator } from '@/ui/screen/TopTabNavigator';
import { getAccommodationContent } from '../../rules/accommodationContent';
import { AccommodationFeatures, CampingFacilities } from './Features';
import { AccommodationIndoorMaps, AccommodationPhotos } from './Pictures';

/** Shows photos, floor plans and features of the booked accommodation. */
export function Accommodation({ route }: { route: RouteProp<RootRoutes, 'Accommodation'> }) {
  const text = useText();
  const navigation = useNavigation();
  const { logScreenView } = useMetrics();
  useFocusEffect(useCallback(() => logScreenView('Accommodation'), [logScreenView]));

  const booking = useGetReservation(route.params);
  const reservation = booking.data;
  const { data: park } = useGetPark({ parkCodeOverride: reservation?.parkCode });
  const { unitType, query: unitTypes } = useUnitType(reservation);
  const missing = [booking, unitTypes].find(({ data }) => !data);
  const { images, indoorMaps, featureGroups, hasAny } = getAccommodationContent(unitType);
  const isCamping = reservation?.unitTypeIndicator === 'CAMPING';
  const campingFacilities = isCamping && park?.featureGroups?.[0]?.features;

  const tabs: TopTab[] = [];
  if (images) {
    tabs.push({
      name: 'photos',
      label: text('app.reservation.myAccommodation.photos'),
      component: AccommodationPhotos,
      initialParams: { images },
      testId: 'photos',
    });
  }
  if (indoorMaps) {
    tabs.push({
      name: 'maps',
      label: text('app.reservation.myAccommodation.plans'),
      component: AccommodationIndoorMaps,
      initialParams: { images: indoorMaps },
      testId: 'floor-plans',
    });
  }
  if (featureGroups) {
    tabs.push({
      name: 'details',
      label: text('app.reservation.myAccommodation.features'),
      component: AccommodationFeatures,
      initialParams: { featureGroups },
      testId: 'features',
    });
  }
  if (campingFacilities) {
    tabs.push({
      name: 'facilities',
      label: text('app.reservation.myAccommodation.camping'),
      component: CampingFacilities,
      initialParams: { campingFacilities },
    });
  }

  return (
    <PopupProvider>
      <ScreenContainer>
        <StickyHeader
          title={text('app.reservation.myAccommodation.title')}
          showClose
          navigation={navigation}
        />
        {hasAny ? <TopTabNavigator tabsData={tabs} /> : missing && <AwaitedPage query={missing} />}
      </ScreenContainer>
    </PopupProvider>
  );
}
