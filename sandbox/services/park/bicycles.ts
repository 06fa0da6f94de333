import type { Resolvers } from '../../graphql.ts';
import { bicycleAccessories, bicycles as bikes } from '../../samples/bicycles.ts';
import { now } from '../../samples/dates.ts';
import { present } from '../../samples/texts.ts';

const DAY = 24 * 3600;

interface Request {
  fromDate: number;
  tillDate: number;
  items: { id?: string | null; quantity: number }[];
}

const isDay = (text: string) => /^\d\d-\d\d-\d{4}$/.test(text);
type Period = { startDate: string; endDate: string };
const listOf =
  (articles: () => object[]): Resolvers[string] =>
  ({ startDate, endDate }: Period, { origin }) =>
    isDay(startDate) && isDay(endDate) ? present(articles(), 'nl', origin) : null;

export const bicycles: Resolvers = {
  bikeRentalAvailability: listOf(bikes),
  bikeRentalAccessoriesAvailability: listOf(bicycleAccessories),

  createBikeOrder({ orderRequest: { fromDate, tillDate, items } }: { orderRequest: Request }) {
    const known = [...bikes(), ...bicycleAccessories()].map(({ id }) => id);
    const isOffered = items.length > 0 && items.every(({ id }) => known.includes(id ?? ''));
    const isAhead = fromDate > now() - DAY && tillDate >= fromDate;
    return isOffered && isAhead
      ? { status: true, messages: [] }
      : { status: false, messages: ['Dat verhuren we niet.'] };
  },
};
