import type { Service } from '../graphql.ts';
import type { Park } from '../samples/park.ts';
import { present } from '../samples/texts.ts';
import { record } from '../worlds.ts';

interface OfPark {
  parkCode?: string | null;
  cultureCode: string;
}

/** Answers one thing that the samples hold for each park, in the language asked for. */
const partOf =
  (part: (park: Park) => unknown): Service['resolvers'][string] =>
  ({ parkCode, cultureCode }: OfPark, { world, origin }) => {
    const park = world.state.parks[parkCode ?? ''];
    return park && present(part(park), cultureCode, origin);
  };

export const park: Service = {
  wantsToken: operation => ['wish', 'postWish', 'postWishReply'].includes(operation),
  resolvers: {
    appSettings: (_: unknown, { world }) => ({ festivities: world.state.festivities }),

    parks: ({ cultureCode }: { cultureCode: string }, { world, origin }) =>
      present(Object.values(world.state.parks), cultureCode, origin),
    park: partOf(park => park),
    unitTypes: partOf(({ unitTypes }) => unitTypes),
    facilities: partOf(({ facilities }) => facilities),

    mapMetaData: (
      { parkCode, countryCode }: { parkCode?: string | null; countryCode: string },
      { world, origin },
    ) => present(world.state.parks[parkCode ?? '']?.mapMetaData, countryCode, origin),
    units: ({ parkCode }: { parkCode?: string | null }, { world }) =>
      world.state.parks[parkCode ?? '']?.units,
    accoGeo: (
      place: { parkCode: string; accommodationNumber: string; unitTypeIndicator: string },
      { world },
    ) =>
      world.state.parks[place.parkCode]?.units.find(
        ({ houseNumber, unitTypeIndicator }) =>
          houseNumber === place.accommodationNumber &&
          unitTypeIndicator === place.unitTypeIndicator,
      ),

    postFeedback({ request }: { request: Record<string, unknown> }, { world }) {
      record(world, { event: 'feedback', ...request });
      return { success: true };
    },
  },
};
