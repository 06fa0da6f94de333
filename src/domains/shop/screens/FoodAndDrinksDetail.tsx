import { type RouteProp, useFocusEffect, useNavigation } from '@react-navigation/native';
import { Suspense, useCallback } from 'react';
import { View } from 'react-native';
import { useMetrics } from '@/analytics/metrics';
import type { RootRoutes } from '@/core/routes';
import { useDeviceInfo } from '@/core/useDeviceInfo';
import { ActivityNavigation } from '@/domains/activities';
import { isMissing, OpeningHours, useContentEvent } from '@/domains/park';
import { useText } from '@/i18n/texts';
import { useGetFacilities } from '@/records/facilities';
import { ActionButtonBar } from '@/ui/bars/ActionBar';
import { AwaitedScreen } from '@/ui/content/Awaited';
import { TitleAndDescription } from '@/ui/content/TitleAndDescription';
import { DetailScreen } from '@/ui/screen/DetailScreen';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { FoodMenuOverview } from '../components/FoodMenuOverview';
import { useGetMenus } from '../data/menus';

/** Shows a restaurant or shop with its opening hours, menus and activities. */
export function FoodAndDrinksDetail({
  route,
}: {
  route: RouteProp<RootRoutes, 'FoodAndDrinksDetail'>;
}) {
  const { id, parkCode } = route.params;
  const { space } = useTheme();
  const { isTablet } = useDeviceInfo();
  const text = useText();
  const { navigate } = useNavigation();
  const { logScreenView } = useMetrics();
  const query = useGetFacilities({ parkCodeOverride: parkCode });
  const facility = query.data?.find(each => each.id === id);
  const { data: menus } = useGetMenus({ parkCodeOverride: parkCode, restaurantId: facility?.id });

  const restaurantId = facility?.reservationId;

  const isKnown = Boolean(facility);
  useFocusEffect(
    useCallback(() => {
      if (isKnown) logScreenView('FoodAndDrinksDetail', [id]);
    }, [logScreenView, id, isKnown]),
  );
  const content = { id, name: facility?.name, parkCode };
  useContentEvent('ShowActivity', isKnown, { type: 'FoodAndDrinks', ...content });
  useContentEvent('MissingContent', Boolean(facility && isMissing(facility.description)), {
    type: 'Food And Drinks',
    ...content,
  });

  if (!query.data) return <AwaitedScreen title={text('app.park.foodAndDrinks')} query={query} />;
  return (
    <DetailScreen
      title={facility?.name}
      image={facility?.media}
      testId="food-and-drinks-scroll"
      bar={
        restaurantId && (
          <ActionButtonBar
            testID="book-a-table"
            icon="food-and-drinks"
            label={text('app.foodanddrinks.bookatable')}
            onPress={() => navigate('TableBooking', { restaurantId, parkCode })}
          />
        )
      }
    >
      {facility?.description && (
        <TitleAndDescription name={facility.name ?? undefined} description={facility.description} />
      )}
      <View style={{ flexDirection: isTablet ? 'row' : 'column', gap: isTablet ? space.xxl : 0 }}>
        {Boolean(facility?.openingHours?.length) && (
          <Suspense>
            <View style={isTablet && { flex: 1 }}>
              <OpeningHours openingHours={facility?.openingHours} />
            </View>
          </Suspense>
        )}
        <FoodMenuOverview menu={menus} parkCode={parkCode} />
      </View>
      <Suspense>
        <ActivityNavigation
          parkCode={parkCode}
          facilityId={facility?.id}
          style={{ marginTop: space.l }}
        />
      </Suspense>
    </DetailScreen>
  );
}
