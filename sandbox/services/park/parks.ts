import type { Resolvers } from '../../graphql.ts';
import { present } from '../../samples/texts.ts';
import type { Operations } from '../../schema/park.d.ts';
import { partOf } from './partOf.ts';

export const parks: Resolvers<Operations> = {
  appSettings: (_, { world }) => ({ festivities: world.state.festivities }),

  parks: ({ cultureCode }, { world, origin }) =>
    present(Object.values(world.state.parks), cultureCode, origin),
  park: partOf(park => park),
  unitTypes: partOf(({ unitTypes }) => unitTypes),
  facilities: partOf(({ facilities }) => facilities),
};
