import { type RouteProp, useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { useMetrics } from '@/analytics/metrics';
import type { RootRoutes } from '@/core/routes';
import { getFacilitiesOf, PromotionList, useGetPromoService, useHoursToday } from '@/domains/park';
import { useText } from '@/i18n/texts';
import { useGetFacilities } from '@/records/facilities';
import { AwaitedContent } from '@/ui/content/Awaited';
import { StickyHeader } from '@/ui/headers/StickyHeader';
import type { ListItem } from '@/ui/lists/ListItem';
import { ListItems } from '@/ui/lists/ListItems';
import { ScreenContainer } from '@/ui/screen/ScreenContainer';
import { ScreenScrollContainer } from '@/ui/screen/ScreenScrollContainer';

const CONTENT_CATEGORY_TYPE_FOOD_AND_DRINKS = 'foodAndDrink';

/**
 * Matches the subcategories of the promotions on this screen: meals to order, groceries and table
 * reservations.
 */
const ORDERED = /^(meals|breakfast|groceries|reservations)/;

/** Lists the restaurants and shops of a park with today's opening hours. */
export function FoodAndDrinks({ route }: { route: RouteProp<RootRoutes, 'FoodAndDrinks'> }) {
  const { parkCode } = route.params;
  const text = useText();
  const navigation = useNavigation();
  const { logScreenView } = useMetrics();
  const hoursToday = useHoursToday();
  const { data: promotions } = useGetPromoService({ parkCodeOverride: parkCode });
  const query = useGetFacilities({ parkCodeOverride: parkCode });
  useFocusEffect(useCallback(() => logScreenView('FoodAndDrinks'), [logScreenView]));

  const offers = promotions?.foodAndDrinks.filter(({ subcategory }) =>
    ORDERED.test(subcategory ?? ''),
  );
  const restaurants = getFacilitiesOf(CONTENT_CATEGORY_TYPE_FOOD_AND_DRINKS, query.data ?? []).map(
    (facility): ListItem & { id: string } => ({
      id: facility.id ?? '',
      title: facility.name ?? '',
      subtitle: hoursToday(facility),
      image: facility.media,
      rightSubtitle: facility.reservationId ? text('app.foodanddrinks.bookatable') : undefined,
      rightSubtitleIcon: 'food-and-drinks',
      testId: facility.reservationId ? 'food-and-drinks-detail' : 'food-and-drinks-no-reservation',
      navigateTo: 'FoodAndDrinksDetail',
      navigateParams: { id: facility.id ?? '', parkCode },
    }),
  );
  return (
    <ScreenContainer>
      <StickyHeader title={text('app.park.foodAndDrinks')} showClose navigation={navigation} />
      <ScreenScrollContainer topPadding={false}>
        <PromotionList title={text('app.promo.reserveAndOrder')} elements={offers} />
        <ListItems
          title={text('app.park.foodAndDrinks.list.title')}
          items={restaurants}
          usePlaceholderImage
        />
        {!query.data && <AwaitedContent query={query} />}
      </ScreenScrollContainer>
    </ScreenContainer>
  );
}
