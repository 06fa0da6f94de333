import type { Resolvers } from '../../graphql.ts';
import { present } from '../../samples/texts.ts';

export const food: Resolvers = {
  facilityMenus: (
    { restaurantId, cultureCode }: { restaurantId: string; cultureCode: string },
    { world, origin },
  ) =>
    present(
      world.state.menus.filter(({ facilityId }) => facilityId === restaurantId),
      cultureCode,
      origin,
    ),
};
