import type { Resolvers } from '../../graphql.ts';
import { present } from '../../samples/texts.ts';
import type { Operations } from '../../schema/park.d.ts';

export const food: Resolvers<Operations> = {
  facilityMenus: ({ restaurantId, cultureCode }, { world, origin }) =>
    present(
      world.state.menus.filter(({ facilityId }) => facilityId === restaurantId),
      cultureCode,
      origin,
    ),
};
