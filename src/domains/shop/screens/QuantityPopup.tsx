import { type RouteProp, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { NumberControl } from '@/app/components/booking/NumberControl';
import { Button } from '@/app/components/buttons/Button';
import { TovemaPressable } from '@/app/components/buttons/TovemaPressable';
import { CustomIcon } from '@/app/components/icons/CustomIcon';
import { Popup } from '@/app/components/popup/Popup';
import { Text } from '@/app/components/text/Text';
import { useTheme } from '@/app/components/theme/ThemeProvider';
import type { RootRoutes } from '@/app/core/routes';
import { useText } from '@/app/i18n/texts';
import { useCart, useCartUpdater } from '../data/cart';
import { useEuros } from '../data/useEuros';
import {
  type CartItem,
  findLine,
  getOptionNames,
  removeProductFromCart,
  updateQuantity,
} from '../rules/cart';

/** How many of one line of the basket. */
export function QuantityPopup({ route }: { route: RouteProp<RootRoutes, 'QuantityPopup'> }) {
  const text = useText();
  const { goBack } = useNavigation();
  const { colors, space } = useTheme();
  const euros = useEuros();
  const { cart } = useCart();
  const { updateCart } = useCartUpdater();
  const line = findLine(cart, route.params);
  const [quantity, setQuantity] = useState(line?.quantity ?? 1);
  const close = (change: (cart: CartItem[]) => CartItem[]) => {
    updateCart(change);
    goBack();
  };

  return (
    <Popup>
      {line && (
        <>
          <Text type="title" bold center role="heading" style={{ marginHorizontal: space.xl }}>
            {line.product.name}
          </Text>
          <Text color="gray" center>
            {getOptionNames(line)}
          </Text>
          <Text size="s" center style={{ marginBottom: space.l }}>
            {euros(line.totalPrice)}
          </Text>
          <NumberControl value={quantity} maximum={99} onChange={setQuantity} />
        </>
      )}
      <Button
        testID="save-quantity"
        onPress={() => close(lines => updateQuantity(lines, route.params, quantity))}
        style={{ marginTop: space.xl, backgroundColor: colors.secondary }}
      >
        <Button.Text type="title" color="white">
          {text('app.general.save')}
        </Button.Text>
      </Button>
      <TovemaPressable
        role="button"
        aria-label={text('app.general.delete')}
        testID="delete-line"
        hitSlop={12}
        onPress={() => close(lines => removeProductFromCart(lines, route.params))}
        style={{ position: 'absolute', top: space.l, right: space.l }}
      >
        <CustomIcon name="delete" color="gray" />
      </TovemaPressable>
    </Popup>
  );
}
