import { type RouteProp, useFocusEffect, useNavigation, useRoute } from '@react-navigation/native';
import { useCallback } from 'react';
import { useMetrics } from '@/analytics/metrics';
import type { RootRoutes } from '@/core/routes';
import { StickyHeader } from '@/ui/headers/StickyHeader';
import { ScreenContainer } from '@/ui/screen/ScreenContainer';
import { CategoryTabs } from '../components/CategoryTabs';
import { Menu, type MenuProps } from '../components/Menu';
import { getMenuPages, hasCourses } from '../rules/menus';

/** Shows a menu with a tab for each of its main categories. */
export function FoodMenu({ route }: { route: RouteProp<RootRoutes, 'FoodMenu'> }) {
  const { menu, title, parkCode } = route.params;
  const { facilityId } = menu;
  const navigation = useNavigation();
  const { logScreenView } = useMetrics();
  useFocusEffect(
    useCallback(() => {
      if (facilityId) logScreenView('FoodMenu', [facilityId]);
    }, [logScreenView, facilityId]),
  );

  const pages = getMenuPages(menu);
  const [only] = pages;
  const hasTabs = (menu.mainCategories?.length ?? 0) > 1 && pages.some(hasCourses);
  return (
    <ScreenContainer>
      <StickyHeader title={title} showClose navigation={navigation} />
      {hasTabs ? (
        <CategoryTabs
          component={MenuPage}
          categories={pages.map(category => ({
            title: category.title,
            params: { category, parkCode },
          }))}
        />
      ) : (
        only && <Menu category={only} parkCode={parkCode} />
      )}
    </ScreenContainer>
  );
}

function MenuPage() {
  return <Menu {...(useRoute().params as MenuProps)} />;
}
