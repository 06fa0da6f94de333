import type { Context, Resolvers } from '../../graphql.ts';
import { present } from '../../samples/texts.ts';
import type { Operations } from '../../schema/park.d.ts';

type OfPark = Operations['guides' | 'promoServices' | 'poi'];

/** Returns a resolver that returns the guides, offers or sights of the requested park. */
const listOf =
  (name: 'guides' | 'promotions' | 'region') =>
  ({ parkCode, cultureCode }: OfPark, { world, origin }: Context) =>
    present(world.state[name][parkCode ?? ''] ?? [], cultureCode, origin);

export const information: Resolvers<Operations> = {
  guides: listOf('guides'),
  promoServices: listOf('promotions'),
  poi: listOf('region'),
};
