import { type RouteProp, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { RootRoutes } from '@/core/routes';
import { useText } from '@/i18n/texts';
import { NumberControl } from '@/ui/booking/NumberControl';
import { Button } from '@/ui/buttons/Button';
import { TovemaPressable } from '@/ui/buttons/TovemaPressable';
import { CustomIcon } from '@/ui/icons/CustomIcon';
import { Popup } from '@/ui/popup/Popup';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { useCart, useCartUpdater } from '../data/cart';
import { useEuros } from '../data/useEuros';
import {
  type CartItem,
  findLine,
  getOptionNames,
  removeProductFromCart,
  updateQuantity,
} from '../rules/cart';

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
