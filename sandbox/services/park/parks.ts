import type { Resolvers } from '../../graphql.ts';
import { unitType } from '../../samples/park.ts';
import { present } from '../../samples/texts.ts';
import type { Operations } from '../../schema/park.d.ts';
import { partOf } from './partOf.ts';

/**
 * Additional type of accommodation, which is the first one in every park's list. No booking has
 * this type, so the tests notice if the app always shows the first one.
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
