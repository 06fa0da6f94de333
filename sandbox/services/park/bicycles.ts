import { type Context, RejectedRequest, type Resolvers } from '../../graphql.ts';
import { type Article, bicycleAccessories, bicycles as bikes } from '../../samples/bicycles.ts';
import { date, dateOf } from '../../samples/dates.ts';
import { present } from '../../samples/texts.ts';
import type { Operations } from '../../schema/park.d.ts';

type Rental = Operations['bikeRentalAvailability' | 'bikeRentalAccessoriesAvailability'];

/** Returns the articles that are free on every day of the period. */
const freeOf = (articles: Article[], first: string, last: string) =>
  articles.filter(
    ({ goneDays = [] }) => !goneDays.map(date).some(day => day >= first && day <= last),
  );

/** Converts "31-12-2026" to "2026-12-31". */
const sortable = (day: string) => day.split('-').reverse().join('-');

const listOf =
  (articles: () => Article[]) =>
  ({ startDate, endDate }: Rental, { origin }: Context) => {
    const [first, last] = [sortable(startDate), sortable(endDate)];
    if (last < first) throw new RejectedRequest('endDate comes before startDate');
    return present(freeOf(articles(), first, last), 'nl', origin);
  };

export const bicycles: Resolvers<Operations> = {
  bikeRentalAvailability: listOf(bikes),
  bikeRentalAccessoriesAvailability: listOf(bicycleAccessories),

  createBikeOrder({ orderRequest: { fromDate, tillDate, items } }) {
    const [first, last] = [dateOf(fromDate), dateOf(tillDate)];
    const free = freeOf([...bikes(), ...bicycleAccessories()], first, last).map(({ id }) => id);
    const isOffered = items.length > 0 && items.every(({ id }) => free.includes(id ?? ''));
    return isOffered && first >= date(0) && last >= first
      ? { status: true, messages: [] }
      : { status: false, messages: ['Dat verhuren we niet.'] };
  },
};
