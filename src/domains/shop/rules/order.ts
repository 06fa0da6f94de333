import { isValidEmail, isValidPhone } from '@/core/contact';
import { getAPIDate, toUnixNumber } from '@/i18n/dates';
import { isOver } from '@/ui/booking/slots';
import type { ShopAvailabilitySlot, ShopOrderRequest, ShopSettings } from '../data/checkout';
import type { CartItem } from './cart';

export type DeliverMethod = 'pickup' | 'deliver';

/** What the guest fills in to complete an order. */
export interface OrderFormValues {
  method: DeliverMethod;
  /** "yyyy-MM-dd", at the park. */
  day?: string;
  /** Unix seconds at which the chosen time begins. */
  timeslot?: number;
  name: string;
  phone: string;
  email: string;
  /** As typed. */
  accommodationNumber?: string;
  hasAgreed: boolean;
}

export const isRight = {
  name: ({ name }: OrderFormValues) => name !== '',
  phone: ({ phone }: OrderFormValues) => phone !== '' && isValidPhone(phone),
  email: ({ email }: OrderFormValues) => isValidEmail(email),
  accommodationNumber: ({ accommodationNumber }: OrderFormValues) =>
    accommodationNumber !== undefined && !Number.isNaN(Number(accommodationNumber)),
};

export const isOrderValid = (values: OrderFormValues) =>
  values.hasAgreed && Object.values(isRight).every(isFieldRight => isFieldRight(values));

/** Where a shop does not offer both, there is nothing to choose. */
export function getMethod(chosen: DeliverMethod, settings?: ShopSettings): DeliverMethod {
  if (!settings || (settings.hasPickup && settings.hasDeliver)) return chosen;
  return settings.hasPickup ? 'pickup' : 'deliver';
}

export const getDeliveryCost = (method: DeliverMethod, settings?: ShopSettings) =>
  method === 'deliver' ? Number(settings?.deliveryCost) || 0 : 0;

/** The moments of a day at the park. */
export const getSlotsOfDay = (slots: ShopAvailabilitySlot[] = [], day?: string) =>
  slots.flatMap(({ dateTimeFrom, id }) =>
    dateTimeFrom && getAPIDate(dateTimeFrom) === day
      ? [{ timeslot: toUnixNumber(dateTimeFrom), id: String(id) }]
      : [],
  );

/** Minutes from one moment to the next. */
const STEP = 15;

/** The chosen moment, unless it is taken or has passed: the guest may have been away for hours. */
export const findSlot = (
  slots: ReturnType<typeof getSlotsOfDay>,
  chosen: number | undefined,
  now: number,
) => slots.find(({ timeslot }) => timeslot === chosen && !isOver(timeslot, STEP, now));

interface Order {
  values: OrderFormValues;
  cart: CartItem[];
  /** Of the chosen moment. */
  slotId: string;
  deliveryCost: number;
}

export const getOrderRequest = ({
  values: { method, name, phone, email, accommodationNumber = '' },
  cart,
  slotId,
  deliveryCost,
}: Order): ShopOrderRequest => ({
  customer: {
    email,
    reference: accommodationNumber,
    billingAddress: { firstName: name, mobile: phone },
  },
  orderRows: cart.map(({ quantity, product, attributeComboId }) => ({
    count: quantity,
    productId: product.id,
    attributeCombinationId: attributeComboId,
  })),
  takeoutSlot: slotId,
  deliverMethod: method,
  totalShipping: deliveryCost,
});
