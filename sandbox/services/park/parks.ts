import type { Resolvers } from '../../graphql.ts';
import { present } from '../../samples/texts.ts';
import { partOf } from './partOf.ts';

export const parks: Resolvers = {
  appSettings: (_: unknown, { world }) => ({ festivities: world.state.festivities }),

  parks: ({ cultureCode }: { cultureCode: string }, { world, origin }) =>
    present(Object.values(world.state.parks), cultureCode, origin),
  park: partOf(park => park),
  unitTypes: partOf(({ unitTypes }) => unitTypes),
  facilities: partOf(({ facilities }) => facilities),
};
