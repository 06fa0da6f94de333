import type { Resolvers } from '../../graphql.ts';
import { present } from '../../samples/texts.ts';

interface OfPark {
  parkCode?: string | null;
  cultureCode: string;
}

/** Answers one of the lists that the samples hold by park code. */
const listOf =
  (name: 'guides' | 'promotions' | 'region'): Resolvers[string] =>
  ({ parkCode, cultureCode }: OfPark, { world, origin }) =>
    present(world.state[name][parkCode ?? ''] ?? [], cultureCode, origin);

export const information: Resolvers = {
  guides: listOf('guides'),
  promoServices: listOf('promotions'),
  poi: listOf('region'),
};
