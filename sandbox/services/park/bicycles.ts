import type { Resolvers } from '../../graphql.ts';
import { bicycleAccessories, bicycles as bikes } from '../../samples/bicycles.ts';
import { present } from '../../samples/texts.ts';

export const bicycles: Resolvers = {
  bikeRentalAvailability: (_: unknown, { origin }) => present(bikes(), 'nl', origin),
  bikeRentalAccessoriesAvailability: (_: unknown, { origin }) =>
    present(bicycleAccessories(), 'nl', origin),
  createBikeOrder: () => ({ status: true, messages: [] }),
};
