import { View } from 'react-native';
import { useDeviceInfo } from '@/core/useDeviceInfo';
import { useText } from '@/i18n/texts';
import { ListItems } from '@/ui/lists/ListItems';
import { useTheme } from '@/ui/theme/ThemeProvider';
import type { FacilityMenu } from '../data/menus';
import { getMenuTitle } from '../rules/menus';

export function FoodMenuOverview({ menu, parkCode }: { menu?: FacilityMenu[]; parkCode: string }) {
  const text = useText();
  const { space } = useTheme();
  const { isTablet } = useDeviceInfo();
  if (!menu?.length) return null;
  return (
    <View style={isTablet ? { flex: 1 } : { marginTop: space.m }}>
      <ListItems
        title={text(
          menu.length === 1
            ? 'app.foodmenu.overview.title.singular'
            : 'app.foodmenu.overview.title.plural',
        )}
        items={menu.map(each => {
          const title = getMenuTitle(text, each);
          return {
            id: title,
            title,
            icon: 'food-and-drinks',
            testId: 'food-menu',
            navigateTo: 'FoodMenu',
            navigateParams: { menu: each, title, parkCode },
          };
        })}
      />
    </View>
  );
}
