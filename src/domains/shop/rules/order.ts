import { isValidEmail, isValidPhone } from '@/core/contact';
import { getAPIDate, toUnixNumber } from '@/i18n/dates';
import { isOver } from '@/ui/booking/slots';
import type { ShopAvailabilitySlot, ShopOrderRequest, ShopSettings } from '../data/checkout';
import type { CartItem } from './cart';

export type DeliverMethod = 'pickup' | 'deliver';

export interface OrderFormValues {
  method: DeliverMethod;
  /** Day of the pickup or delivery in the park's time zone, as "yyyy-MM-dd". */
  day?: string;
  /** Start of the chosen time slot, in unix seconds. */
  timeslot?: number;
  name: string;
  phone: string;
  email: string;
  /** Accommodation number as the guest has typed it. */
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

/**
 * Returns the guest's choice between pickup and delivery. If the shop offers only one of them, it
 * returns that one.
 */
export function getMethod(chosen: DeliverMethod, settings?: ShopSettings): DeliverMethod {
  if (!settings || (settings.hasPickup && settings.hasDeliver)) return chosen;
  return settings.hasPickup ? 'pickup' : 'deliver';
}

export const getDeliveryCost = (method: DeliverMethod, settings?: ShopSettings) =>
  method === 'deliver' ? Number(settings?.deliveryCost) || 0 : 0;

/** Returns the time slots of `day`, a date like "2026-12-24" in the park's time zone. */
export const getSlotsOfDay = (slots: ShopAvailabilitySlot[] = [], day?: string) =>
  slots.flatMap(({ dateTimeFrom, id }) =>
    dateTimeFrom && getAPIDate(dateTimeFrom) === day
      ? [{ timeslot: toUnixNumber(dateTimeFrom), id: String(id) }]
      : [],
  );

/** Length of a time slot, in minutes. */
const STEP = 15;

/** Returns the chosen time slot, unless it is taken or has passed since the guest chose it. */
export const findSlot = (
  slots: ReturnType<typeof getSlotsOfDay>,
  chosen: number | undefined,
  now: number,
) => slots.find(({ timeslot }) => timeslot === chosen && !isOver(timeslot, STEP, now));

interface Order {
  values: OrderFormValues;
  cart: CartItem[];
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
