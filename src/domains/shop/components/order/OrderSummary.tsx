import { View } from 'react-native';
import { useFormatNumber } from '@/i18n/CultureProvider';
import { useText } from '@/i18n/texts';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { useCart } from '../../data/cart';
import { useEuros } from '../../data/useEuros';
import { getCartTotal } from '../../rules/cart';

/** Lists the ordered products and the total price. */
export function OrderSummary({ deliveryCost }: { deliveryCost?: number }) {
  const text = useText();
  const { colors, space } = useTheme();
  const { cart } = useCart();
  const euros = useEuros();
  return (
    <View
      style={{ gap: space.s, padding: space.l, borderRadius: 12, backgroundColor: colors.white }}
    >
      <Text bold role="heading">
        {text('app.forms.labels.yourorder')}
      </Text>
      {cart.map(({ product, attributeComboId, quantity, options, totalPrice }) => {
        const names = [product.name || product.alias, ...options.map(({ name }) => name)];
        return (
          <Row
            key={`${product.id} ${attributeComboId}`}
            label={`${quantity} x ${names.join(', ')}`}
            amount={totalPrice}
          />
        );
      })}
      <View style={{ height: 1, marginVertical: space.s, backgroundColor: colors.light }} />
      {deliveryCost !== undefined && (
        <Row label={text('app.forms.summary.delivery')} amount={deliveryCost} />
      )}
      <View style={{ flexDirection: 'row', justifyContent: 'space-between' }}>
        <Text type="title" bold>
          {text('app.forms.summary.total')}
        </Text>
        <Text type="title" bold testID="order-total">
          {euros(getCartTotal(cart) + (deliveryCost ?? 0))}
        </Text>
      </View>
    </View>
  );
}

function Row({ label, amount }: { label: string; amount: number }) {
  const { space } = useTheme();
  const formatNumber = useFormatNumber();
  return (
    <View style={{ flexDirection: 'row', gap: space.m }}>
      <Text color="dark" style={{ flex: 1 }}>
        {label}
      </Text>
      <Text color="dark" style={{ flexShrink: 0 }}>
        {formatNumber(amount, { minimumFractionDigits: 2, maximumFractionDigits: 3 })}
      </Text>
    </View>
  );
}
