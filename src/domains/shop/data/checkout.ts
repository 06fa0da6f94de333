import { useQueryClient } from '@tanstack/react-query';
import { useParkMutation, useParkQuery } from '@/data/parkService';
import { useCulture } from '@/i18n/CultureProvider';
import { useSelectedPark } from '@/records/parks';
import { park, type ResultOf, type VariablesOf } from '@/services/graphql';
import type { DeliverMethod } from '../rules/order';
import { useCart } from './cart';

const shopSettings = park(`
  query shopSettings($shopId: Int!) {
    shopSettings(shopId: $shopId) { hasPickup hasDeliver deliveryCost }
  }
`);

const shopAvailability = park(`
  query shopAvailability($shopId: Int!, $type: String!) {
    shopAvailability(shopId: $shopId, type: $type) { dateTimeFrom id }
  }
`);

const shopPostOrder = park(`
  mutation shopPostOrder(
    $order: ShopOrderRequest, $shopId: String, $cultureCode: String, $parkCode: String
  ) {
    shopPostOrder(
      order: $order, shopId: $shopId, cultureCode: $cultureCode, parkCode: $parkCode
    ) { paymentUrl orderNumber }
  }
`);

export type ShopSettings = NonNullable<ResultOf<typeof shopSettings>['shopSettings']>;
export type ShopAvailabilitySlot = NonNullable<
  ResultOf<typeof shopAvailability>['shopAvailability']
>[number];
export type ShopOrderRequest = NonNullable<VariablesOf<typeof shopPostOrder>['order']>;

/** Returns whether the shop offers pickup and delivery, and what a delivery costs. */
export const useGetShopSettings = () =>
  useParkQuery({
    cacheKey: 'getshopsettings',
    query: shopSettings,
    outputKey: 'shopSettings',
    variables: { shopId: useCart().activeShop },
  });

const availabilityKey = 'getshopavailability';

/** Returns the times at which an order can be picked up or delivered. */
export const useGetShopAvailability = ({ type }: { type: DeliverMethod }) =>
  useParkQuery({
    cacheKey: availabilityKey,
    query: shopAvailability,
    outputKey: 'shopAvailability',
    variables: { shopId: useCart().activeShop, type },
  });

export function usePostOrder() {
  const queryClient = useQueryClient();
  const { activeShop } = useCart();
  const { cultureCode } = useCulture();
  const { parkCode } = useSelectedPark();
  const { mutateAsync } = useParkMutation({ query: shopPostOrder, outputKey: 'shopPostOrder' });
  // Refetches the available times after an order, because the chosen time has probably been taken.
  const refresh = () => void queryClient.invalidateQueries({ queryKey: [availabilityKey] });
  return {
    postOrder: (order: ShopOrderRequest) =>
      mutateAsync({ order, shopId: String(activeShop), cultureCode, parkCode }).finally(refresh),
  };
}
