import type { Context, Resolvers } from '../../graphql.ts';
import { bicycleAccessories, bicycles as bikes } from '../../samples/bicycles.ts';
import { now } from '../../samples/dates.ts';
import { present } from '../../samples/texts.ts';
import type { Operations } from '../../schema/park.d.ts';

const DAY = 24 * 3600;

const isDay = (text: string) => /^\d\d-\d\d-\d{4}$/.test(text);
type Rental = Operations['bikeRentalAvailability' | 'bikeRentalAccessoriesAvailability'];

const listOf =
  (articles: () => object[]) =>
  ({ startDate, endDate }: Rental, { origin }: Context) =>
    isDay(startDate) && isDay(endDate) ? present(articles(), 'nl', origin) : null;

export const bicycles: Resolvers<Operations> = {
  bikeRentalAvailability: listOf(bikes),
  bikeRentalAccessoriesAvailability: listOf(bicycleAccessories),

  createBikeOrder({ orderRequest: { fromDate, tillDate, items } }) {
    const known = [...bikes(), ...bicycleAccessories()].map(({ id }) => id);
    const isOffered = items.length > 0 && items.every(({ id }) => known.includes(id ?? ''));
    const isAhead = fromDate > now() - DAY && tillDate >= fromDate;
    return isOffered && isAhead
      ? { status: true, messages: [] }
      : { status: false, messages: ['Dat verhuren we niet.'] };
  },
};
