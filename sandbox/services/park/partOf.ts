import type { Resolvers } from '../../graphql.ts';
import type { Park } from '../../samples/park.ts';
import { present } from '../../samples/texts.ts';

interface OfPark {
  parkCode?: string | null;
  cultureCode: string;
}

/** Answers one thing that the samples hold for each park, in the language asked for. */
export const partOf =
  (part: (park: Park) => unknown): Resolvers[string] =>
  ({ parkCode, cultureCode }: OfPark, { world, origin }) => {
    const park = world.state.parks[parkCode ?? ''];
    return park && present(part(park), cultureCode, origin);
  };
