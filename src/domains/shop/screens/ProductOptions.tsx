import { type RouteProp, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import type { RootRoutes } from '@/core/routes';
import { useText } from '@/i18n/texts';
import { ActionBar } from '@/ui/bars/ActionBar';
import { Button } from '@/ui/buttons/Button';
import { AwaitedContent } from '@/ui/content/Awaited';
import { StickyHeader } from '@/ui/headers/StickyHeader';
import { TovemaImage } from '@/ui/images/TovemaImage';
import { ScreenContainer } from '@/ui/screen/ScreenContainer';
import { ScreenScrollContainer } from '@/ui/screen/ScreenScrollContainer';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { OptionGroup } from '../components/OptionGroup';
import { useCart, useCartUpdater } from '../data/cart';
import {
  type ShopProduct,
  useGetProductCombinations,
  useGetProductOptions,
  useGetProducts,
} from '../data/catalogue';
import { useEuros } from '../data/useEuros';
import { useShopView } from '../data/useShopView';
import { addProductToCart } from '../rules/cart';
import { type Choices, getChosen, getCombination, getUnitPrice, validate } from '../rules/options';

/** Lets the guest choose the options of a product and add it to the cart. */
export function ProductOptions({ route }: { route: RouteProp<RootRoutes, 'ProductOptions'> }) {
  const { id, categoryId } = route.params;
  const text = useText();
  const navigation = useNavigation();
  const { colors, space } = useTheme();
  const euros = useEuros();
  const { activeShop } = useCart();
  const { updateCart } = useCartUpdater();
  const [choices, setChoices] = useState<Choices>({});
  const products = useGetProducts();
  const options = useGetProductOptions({ productId: id });
  const combinations = useGetProductCombinations({ productId: id });
  useShopView('ProductOptions', [activeShop, categoryId, id]);

  const queries = [products, options, combinations];
  const missing = queries.find(({ data }) => !data);
  const isLoading = queries.some(({ isFetching }) => isFetching);
  const product = products.data?.find(each => each.id === id);
  const chosen = getChosen(choices);
  const price = product ? getUnitPrice(product.price, chosen) : 0;

  function add() {
    const combination = getCombination(combinations.data, chosen);
    if (product) {
      const line = {
        product,
        options: chosen,
        totalPrice: price,
        attributeComboId: combination?.id,
      };
      updateCart(cart => addProductToCart(cart, line));
    }
    navigation.goBack();
  }

  return (
    <ScreenContainer>
      <StickyHeader
        title={text('app.forms.labels.pickOptions')}
        showClose
        navigation={navigation}
      />
      <ScreenScrollContainer
        topPadding={false}
        forceBottomInset
        contentContainerStyle={{ paddingTop: space.xl }}
      >
        {product && <ProductHead product={product} />}
        {missing ? (
          <AwaitedContent query={missing} />
        ) : (
          options.data?.map(group => (
            <OptionGroup
              key={group.id}
              group={group}
              chosen={choices[group.id]}
              onChoose={choice => setChoices(all => ({ ...all, [group.id]: choice }))}
            />
          ))
        )}
      </ScreenScrollContainer>
      <ActionBar>
        <Button
          testID="add-to-cart"
          aria-busy={isLoading}
          disabled={isLoading || !validate(options.data, combinations.data, choices)}
          onPress={add}
          style={{ backgroundColor: colors.secondary }}
        >
          {isLoading ? (
            <Button.ActivityIndicator />
          ) : (
            <Button.Text color="white">{`${text('app.shop.order.add')} (${euros(price)})`}</Button.Text>
          )}
        </Button>
      </ActionBar>
    </ScreenContainer>
  );
}

function ProductHead({ product }: { product: ShopProduct }) {
  const { name, price, shortDescription, productMainPhoto } = product;
  const { colors, space } = useTheme();
  const euros = useEuros();
  return (
    <View style={{ alignItems: 'center', gap: space.s, marginBottom: space.xl }}>
      {productMainPhoto && (
        <TovemaImage
          remoteSource={productMainPhoto}
          size="xl"
          resizeMode="contain"
          containerStyle={{
            marginBottom: space.s,
            borderRadius: 12,
            overflow: 'hidden',
            backgroundColor: colors.white,
          }}
          style={{ width: 120, height: 120 }}
        />
      )}
      <Text type="title" size="l" bold center role="heading">
        {name}
      </Text>
      {price !== null && (
        <Text size="s" bold>
          {euros(price)}
        </Text>
      )}
      {shortDescription && (
        <Text size="s" color="gray" center>
          {shortDescription}
        </Text>
      )}
    </View>
  );
}
