import type { Resolvers } from '../../graphql.ts';
import { present } from '../../samples/texts.ts';
import type { Operations } from '../../schema/park.d.ts';

export const map: Resolvers<Operations> = {
  mapMetaData: ({ parkCode, countryCode }, { world, origin }) =>
    present(world.state.parks[parkCode ?? '']?.mapMetaData, countryCode, origin),

  units: ({ parkCode }, { world }) => world.state.parks[parkCode ?? '']?.units,

  accoGeo: (place, { world }) =>
    world.state.parks[place.parkCode]?.units.find(
      ({ houseNumber, unitTypeIndicator }) =>
        houseNumber === place.accommodationNumber && unitTypeIndicator === place.unitTypeIndicator,
    ),
};
