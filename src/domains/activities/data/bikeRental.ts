import { useQueryClient } from '@tanstack/react-query';
import { present, useParkMutation, useParkQuery } from '@/data/parkService';
import { park, type ResultOf } from '@/services/graphql';
import type { DayRange } from '../rules/rangeCalendar';

const bikesQuery = park(`
  query bikeRentalAvailability(
    $parkCode: String!, $cultureCode: String!, $startDate: String!, $endDate: String!
  ) {
    bikeRentalAvailability(
      parkCode: $parkCode, cultureCode: $cultureCode, startDate: $startDate, endDate: $endDate
    ) { id name description images available price delivery }
  }
`);

const accessoriesQuery = park(`
  query bikeRentalAccessoriesAvailability(
    $parkCode: String!, $cultureCode: String!, $startDate: String!, $endDate: String!
  ) {
    bikeRentalAccessoriesAvailability(
      parkCode: $parkCode, cultureCode: $cultureCode, startDate: $startDate, endDate: $endDate
    ) { id name description images available }
  }
`);

const createBikeOrder = park(`
  mutation createBikeOrder($request: CreateBikeOrderRequest) {
    createBikeOrder(orderRequest: $request) { status messages }
  }
`);

type Bike = NonNullable<ResultOf<typeof bikesQuery>['bikeRentalAvailability']>[number];
type Accessory = NonNullable<
  ResultOf<typeof accessoriesQuery>['bikeRentalAccessoriesAvailability']
>[number];
export type RentalArticle = Bike | Accessory;

/** Returns the date as "31-12-2026". */
const written = (day = '') => day.split('-').reverse().join('-');

/**
 * Returns the options of a query about rental bikes. The park code is fixed, because one park rents
 * out the bikes for all parks. The language is fixed, because the bikes have only Dutch names.
 */
const rental = ({ startDay, untilDay }: DayRange) => ({
  variables: {
    parkCode: 'PKE',
    cultureCode: 'nl',
    startDate: written(startDay),
    endDate: written(untilDay),
  },
  options: { enabled: Boolean(startDay && untilDay) },
});

const bikesKey = 'getbikerentalavailability';
const accessoriesKey = 'getbikerentalaccessoriesavailability';

export const useGetBikeRentalAvailability = (range: DayRange) =>
  useParkQuery({
    cacheKey: bikesKey,
    query: bikesQuery,
    outputKey: 'bikeRentalAvailability',
    read: present,
    ...rental(range),
  });

export const useGetBikeRentalAccessoriesAvailability = (range: DayRange) =>
  useParkQuery({
    cacheKey: accessoriesKey,
    query: accessoriesQuery,
    outputKey: 'bikeRentalAccessoriesAvailability',
    read: present,
    ...rental(range),
  });

export const useCreateBikeOrder = () =>
  useParkMutation({ query: createBikeOrder, outputKey: 'createBikeOrder' });

/** Returns a function that refetches the available bikes and accessories after an order. */
export function useRefreshBikes() {
  const queryClient = useQueryClient();
  return () => {
    for (const key of [bikesKey, accessoriesKey]) {
      void queryClient.invalidateQueries({ queryKey: [key] });
    }
  };
}
