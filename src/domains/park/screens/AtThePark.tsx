import { type RouteProp, useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { useMetrics } from '@/analytics/metrics';
import type { RootRoutes } from '@/core/routes';
import { useText } from '@/i18n/texts';
import { useGetFacilities } from '@/records/facilities';
import { AwaitedScreen } from '@/ui/content/Awaited';
import { StickyHeader } from '@/ui/headers/StickyHeader';
import type { ListItem } from '@/ui/lists/ListItem';
import { ListItems } from '@/ui/lists/ListItems';
import { ScreenContainer } from '@/ui/screen/ScreenContainer';
import { ScreenScrollContainer } from '@/ui/screen/ScreenScrollContainer';
import { PromotionList } from '../components/PromotionList';
import { useHoursToday } from '../data/openingHours';
import { useGetPromoService } from '../data/promoServices';
import { getFacilitiesOf } from '../rules/facilities';
import { getGoodToKnowIcon } from '../rules/goodToKnowIcon';

/**
 * Lists a park's facilities with today's opening hours. For the category "goodToKnow", it lists
 * general information about the park instead.
 */
export function AtThePark({ route }: { route: RouteProp<RootRoutes, 'AtThePark'> }) {
  const { parkCode, category = 'onThePark' } = route.params;
  const isGoodToKnow = category === 'goodToKnow';
  const text = useText();
  const navigation = useNavigation();
  const { logScreenView } = useMetrics();
  const hoursToday = useHoursToday();
  const query = useGetFacilities({ parkCodeOverride: parkCode });
  const { data: promotions } = useGetPromoService({ parkCodeOverride: parkCode });
  useFocusEffect(
    useCallback(
      () => logScreenView(isGoodToKnow ? 'GoodToKnow' : 'AtThePark'),
      [logScreenView, isGoodToKnow],
    ),
  );

  const title = text(isGoodToKnow ? 'app.park.goodToKnow' : 'app.park.facilities');
  if (!query.data) return <AwaitedScreen title={title} query={query} />;

  const rows = getFacilitiesOf(category, query.data).map((facility): ListItem & { id: string } => ({
    id: facility.id ?? '',
    title: facility.name ?? '',
    ...(isGoodToKnow
      ? { icon: getGoodToKnowIcon(text, facility.name) }
      : { subtitle: hoursToday(facility), image: facility.media }),
    rightSubtitle: facility.reservationId ? text('app.promo.reservations') : undefined,
    testId: 'at-the-park-detail',
    navigateTo: 'AtTheParkDetail',
    navigateParams: { facility, parkCode, category },
  }));
  return (
    <ScreenContainer>
      <StickyHeader title={title} showClose navigation={navigation} />
      <ScreenScrollContainer topPadding={false}>
        {!isGoodToKnow && (
          <PromotionList title={text('app.promo.reservations')} elements={promotions?.atThePark} />
        )}
        <ListItems
          title={text(
            isGoodToKnow ? 'app.park.goodToKnow.list.title' : 'app.park.facilities.list.title',
          )}
          items={rows}
          usePlaceholderImage={!isGoodToKnow}
        />
      </ScreenScrollContainer>
    </ScreenContainer>
  );
}
