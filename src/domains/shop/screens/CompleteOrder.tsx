import { type RouteProp, useNavigation } from '@react-navigation/native';
import { getCurrentUnix } from '@/core/clock';
import type { RootRoutes } from '@/core/routes';
import { useFields } from '@/core/useFields';
import { useText } from '@/i18n/texts';
import { Button, labelColorOn } from '@/ui/buttons/Button';
import { StickyHeader } from '@/ui/headers/StickyHeader';
import { ScreenContainer } from '@/ui/screen/ScreenContainer';
import { ScreenScrollContainer } from '@/ui/screen/ScreenScrollContainer';
import { Text } from '@/ui/text/Text';
import { useSelectedAppearanceMode } from '@/ui/theme/appearance';
import { useBrand, useTheme } from '@/ui/theme/ThemeProvider';
import { ContactFields } from '../components/order/ContactFields';
import { MethodChoice, Moment } from '../components/order/Moment';
import { OrderSummary } from '../components/order/OrderSummary';
import { OrderTerms, PrivacyLink } from '../components/order/OrderTerms';
import { useCart } from '../data/cart';
import { useGetShopAvailability, useGetShopSettings } from '../data/checkout';
import { usePlaceOrder } from '../data/usePlaceOrder';
import { useShopView } from '../data/useShopView';
import {
  findSlot,
  getDeliveryCost,
  getMethod,
  getOrderRequest,
  getSlotsOfDay,
  isOrderValid,
  isRight,
  type OrderFormValues,
} from '../rules/order';

const initial: OrderFormValues = {
  method: 'pickup',
  name: '',
  phone: '',
  email: '',
  hasAgreed: false,
};

/** Lets the guest choose a time, enter contact details and continue to the payment. */
export function CompleteOrder({ route }: { route: RouteProp<RootRoutes, 'CompleteOrder'> }) {
  const text = useText();
  const navigation = useNavigation();
  const { colors, space } = useTheme();
  const { ORX } = useBrand();
  const isDark = useSelectedAppearanceMode() === 'dark';
  // The disabled button is pale in Orlimont's dark theme, so its label must be dark. In this theme,
  // the colour named `white` is dark, and the colour named `dark` is light.
  const waitingLabel = ORX && isDark ? 'white' : 'dark';
  const { cart, activeShop } = useCart();
  const [values, change] = useFields(initial);
  const { data: settings } = useGetShopSettings();
  const method = getMethod(values.method, settings);
  const deliveryCost = getDeliveryCost(method, settings);
  const availability = useGetShopAvailability({ type: method });
  const slots = getSlotsOfDay(availability.data, values.day);
  const getSlot = () => findSlot(slots, values.timeslot, getCurrentUnix());
  const { isBusy, placeOrder } = usePlaceOrder(route.params.facilityId);
  useShopView('CompleteOrder', [activeShop]);

  const hasSlot = getSlot() !== undefined;
  const canOrder = cart.length > 0 && hasSlot && isOrderValid(values);
  const order = () => {
    const slot = getSlot();
    // The chosen time slot has passed since the screen was last rendered, so the guest has to
    // choose another one.
    if (!slot) return change({ timeslot: undefined });
    const filled = { ...values, method };
    placeOrder(
      getOrderRequest({ values: filled, cart, slotId: slot.id, deliveryCost }),
      slot.timeslot,
    );
  };

  return (
    <ScreenContainer>
      <StickyHeader title={text('app.shop.cart.completeorder')} showClose navigation={navigation} />
      <ScreenScrollContainer
        topPadding={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ gap: space.l, paddingTop: space.xl }}
      >
        <Text type="title" size="l" bold role="heading">
          {text('app.shop.payment.pickuptime')}
        </Text>
        {settings?.hasPickup && settings.hasDeliver && (
          <MethodChoice
            method={method}
            cost={getDeliveryCost('deliver', settings)}
            onChoose={method => change({ method })}
          />
        )}
        <Moment
          day={values.day}
          timeslot={values.timeslot}
          slots={slots}
          query={availability}
          onChange={change}
        />
        <ContactFields values={values} onChange={change} />
        {isRight.accommodationNumber(values) && (
          <>
            <OrderSummary deliveryCost={method === 'deliver' ? deliveryCost : undefined} />
            <OrderTerms
              hasAgreed={values.hasAgreed}
              onChange={hasAgreed => change({ hasAgreed })}
            />
            {!hasSlot && (
              // Asks for another time. The chosen time slot has passed, is taken, or isn't
              // available for the selected delivery method.
              <Text bold aria-live="polite">
                {text('app.shop.payment.pickuptime')}
              </Text>
            )}
            <Button
              testID="order"
              aria-busy={isBusy}
              disabled={!canOrder || isBusy}
              onPress={order}
              style={{ backgroundColor: colors[canOrder ? 'tertiary' : 'light'] }}
            >
              {isBusy ? (
                <Button.ActivityIndicator />
              ) : (
                <Button.Text color={canOrder ? labelColorOn('tertiary', colors) : waitingLabel}>
                  {text('app.forms.action.order')}
                </Button.Text>
              )}
            </Button>
            <PrivacyLink />
          </>
        )}
      </ScreenScrollContainer>
    </ScreenContainer>
  );
}
