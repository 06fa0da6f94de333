import type { Resolvers } from '../../graphql.ts';
import { present } from '../../samples/texts.ts';

interface Place {
  parkCode: string;
  accommodationNumber: string;
  unitTypeIndicator: string;
}

export const map: Resolvers = {
  mapMetaData: (
    { parkCode, countryCode }: { parkCode?: string | null; countryCode: string },
    { world, origin },
  ) => present(world.state.parks[parkCode ?? '']?.mapMetaData, countryCode, origin),

  units: ({ parkCode }: { parkCode?: string | null }, { world }) =>
    world.state.parks[parkCode ?? '']?.units,

  accoGeo: (place: Place, { world }) =>
    world.state.parks[place.parkCode]?.units.find(
      ({ houseNumber, unitTypeIndicator }) =>
        houseNumber === place.accommodationNumber && unitTypeIndicator === place.unitTypeIndicator,
    ),
};
