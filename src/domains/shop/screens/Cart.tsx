import { type RouteProp, useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import type { RootRoutes } from '@/core/routes';
import { useText } from '@/i18n/texts';
import { ActionButtonBar } from '@/ui/bars/ActionBar';
import { StickyHeader } from '@/ui/headers/StickyHeader';
import { Illustration } from '@/ui/illustrations/Illustration';
import { ListItems } from '@/ui/lists/ListItems';
import { ScreenContainer } from '@/ui/screen/ScreenContainer';
import { ScreenScrollContainer } from '@/ui/screen/ScreenScrollContainer';
import { useScreenSize } from '@/ui/screen/useScreenSize';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { useCart } from '../data/cart';
import { useEuros } from '../data/useEuros';
import { useShopView } from '../data/useShopView';
import { getCartTotal, getOptionNames } from '../rules/cart';

export function Cart({ route }: { route: RouteProp<RootRoutes, 'Cart'> }) {
  const text = useText();
  const navigation = useNavigation();
  const { space } = useTheme();
  const euros = useEuros();
  const { cart, activeShop } = useCart();
  useShopView('Cart', [activeShop]);

  return (
    <ScreenContainer>
      <StickyHeader title={text('app.headers.shop.cart')} showClose navigation={navigation} />
      {cart.length === 0 ? (
        <EmptyCart />
      ) : (
        <ScreenScrollContainer topPadding={false} forceBottomInset>
          <ListItems
            items={cart.map(line => {
              const { product, attributeComboId, quantity, totalPrice } = line;
              return {
                id: `${product.id} ${attributeComboId ?? ''}`,
                title: product.name ?? '',
                subtitle: getOptionNames(line),
                rightTitle: euros(totalPrice),
                right: () => <QuantityBadge quantity={quantity} />,
                testId: 'cart-line',
                onPress: () =>
                  navigation.navigate('QuantityPopup', { id: product.id, attributeComboId }),
              };
            })}
          />
          <View
            style={{ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' }}
          >
            <Text size="s">{text('app.shop.cart.total')}</Text>
            <Text type="title" size="xl" bold testID="cart-total" style={{ marginLeft: space.m }}>
              {euros(getCartTotal(cart))}
            </Text>
          </View>
        </ScreenScrollContainer>
      )}
      <ActionButtonBar
        testID="complete-order"
        label={text('app.shop.cart.completeorder')}
        disabled={cart.length === 0}
        onPress={() => navigation.navigate('CompleteOrder', route.params)}
      />
    </ScreenContainer>
  );
}

function QuantityBadge({ quantity }: { quantity: number }) {
  const { colors } = useTheme();
  return (
    <View
      style={{
        width: 40,
        height: 40,
        alignItems: 'center',
        justifyContent: 'center',
        borderRadius: 20,
        borderWidth: 1,
        borderColor: colors.light,
        backgroundColor: colors.white,
      }}
    >
      <Text bold>{quantity}</Text>
    </View>
  );
}

function EmptyCart() {
  const text = useText();
  const { space } = useTheme();
  const { width } = useScreenSize();
  return (
    <View
      style={{
        flex: 1,
        alignItems: 'center',
        justifyContent: 'center',
        gap: space.xl,
        paddingBottom: 150,
      }}
    >
      <View style={{ width: 0.6 * width, height: 0.34 * width }}>
        <Illustration illustration="enjoy" />
      </View>
      <Text type="title" center style={{ width: 0.6 * width }}>
        {text('app.shop.cart.noProducts')}
      </Text>
    </View>
  );
}
