import { type RouteProp, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import type { RootRoutes } from '@/core/routes';
import { useText } from '@/i18n/texts';
import { ActionBar } from '@/ui/bars/ActionBar';
import { Button } from '@/ui/buttons/Button';
import { AwaitedScreen } from '@/ui/content/Awaited';
import { StickyHeader } from '@/ui/headers/StickyHeader';
import { ScreenContainer } from '@/ui/screen/ScreenContainer';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { CategoryTabs } from '../components/CategoryTabs';
import { type Category, ProductList } from '../components/ProductList';
import { useCart, useCartUpdater } from '../data/cart';
import { useGetCategories } from '../data/catalogue';
import { useEuros } from '../data/useEuros';
import { useShopView } from '../data/useShopView';
import { getCartTotal, getItemCount } from '../rules/cart';

/** Shows a shop with a tab for each of its categories. */
export function ProductCategories({
  route,
}: {
  route: RouteProp<RootRoutes, 'ProductCategories'>;
}) {
  const { shopId } = route.params;
  const text = useText();
  const navigation = useNavigation();
  const { setActiveShop } = useCartUpdater();
  const query = useGetCategories({ shopId });
  useEffect(() => setActiveShop(shopId), [setActiveShop, shopId]);
  useShopView('ProductCategories', [shopId]);

  const title = text('app.headers.shop.overview');
  if (!query.data) return <AwaitedScreen title={title} query={query} />;
  return (
    <ScreenContainer>
      <StickyHeader title={title} showClose navigation={navigation} />
      {query.data.length > 0 && (
        <CategoryTabs
          component={ProductList}
          hasIndicator={false}
          categories={query.data.map(({ id, name, photo }) => ({
            title: name,
            params: { categoryId: id, photoUrl: photo, name: name ?? '' } satisfies Category,
          }))}
        />
      )}
      <CartBar {...route.params} />
    </ScreenContainer>
  );
}

/** Shows the total price and a button that opens the cart. Hidden while the cart is empty. */
function CartBar(shop: RootRoutes['Cart']) {
  const text = useText();
  const { colors } = useTheme();
  const { navigate } = useNavigation();
  const euros = useEuros();
  const { cart } = useCart();
  const total = getCartTotal(cart);
  if (total === 0) return null;
  return (
    <ActionBar>
      <Button
        testID="go-to-cart"
        disabled={getItemCount(cart) === 0}
        onPress={() => navigate('Cart', shop)}
        style={{ backgroundColor: colors.secondary }}
      >
        <Button.Icon
          name="shopping-card"
          color="white"
          showBadge
          backgroundColorParent="secondary"
        />
        <Button.Text color="white">{`${text('app.shop.goToCart')} (${euros(total)})`}</Button.Text>
      </Button>
    </ActionBar>
  );
}
