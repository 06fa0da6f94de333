import type { Resolvers } from '../../graphql.ts';
import { unitType } from '../../samples/park.ts';
import { present } from '../../samples/texts.ts';
import type { Operations } from '../../schema/park.d.ts';
import { partOf } from './partOf.ts';

/**
 * First unit type of every park. No booking uses it, so an app that takes the first unit type for
 * the guest's own shows a wrong one.
 */
const studio = unitType({
  code: '1A',
  name: 'Studio',
  area: 28,
  images: ['/pictures/lodge.jpg'],
  maxPeople: 2,
});

export const parks: Resolvers<Operations> = {
  appSettings: (_, { world }) => ({ festivities: world.state.festivities }),

  parks: ({ cultureCode }, { world, origin }) =>
    present(Object.values(world.state.parks), cultureCode, origin),
  park: partOf(park => park),
  unitTypes: partOf(({ unitTypes }) => [studio, ...unitTypes]),
  facilities: partOf(({ facilities }) => facilities),
};
