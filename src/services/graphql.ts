import type {
  AbstractSetupSchema,
  initGraphQLTada,
  ResultOf,
  TadaDocumentNode,
  VariablesOf,
} from 'gql.tada';
import type { introspection as Booking } from './schema/booking';
import type { introspection as Identity } from './schema/identity';
import type { introspection as Park } from './schema/park';

/** A query or change with the types of its answer and its variables. At run time it is its text. */
export type Document<Result, Variables> = TadaDocumentNode<Result, Variables>;
export type { ResultOf, VariablesOf };

type Documents<Schema extends AbstractSetupSchema['introspection']> = initGraphQLTada<{
  introspection: Schema;
  disableMasking: true;
  scalars: { DateTime: string; Numeric: number | string };
}>;

const asItStands = (text: string) => text;

/**
 * A document for each service: identity(`query profile { profile { firstName } }`). Its types come
 * from the service's contract; `npm run check` refuses what the contract does not offer.
 */
export const identity = asItStands as unknown as Documents<Identity>;
export const booking = asItStands as unknown as Documents<Booking>;
export const park = asItStands as unknown as Documents<Park>;
