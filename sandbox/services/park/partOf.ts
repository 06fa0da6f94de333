import type { Context } from '../../graphql.ts';
import type { Park } from '../../samples/park.ts';
import { present } from '../../samples/texts.ts';
import type { Operations } from '../../schema/park.d.ts';

type OfPark = Operations['park' | 'unitTypes' | 'facilities'];

/**
 * Returns a resolver that selects a part of a park's record, with the texts in the requested
 * language.
 */
export const partOf =
  (part: (park: Park) => unknown) =>
  ({ parkCode, cultureCode }: OfPark, { world, origin }: Context) => {
    const park = world.state.parks[parkCode];
    return park && present(part(park), cultureCode, origin);
  };
