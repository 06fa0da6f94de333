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

/**
 * GraphQL operation with the types of its response and its variables. At run time, it is only a
 * text.
 */
export type Document<Result, Variables> = TadaDocumentNode<Result, Variables>;
export type { ResultOf, VariablesOf };

type Documents<Schema extends AbstractSetupSchema['introspection']> = initGraphQLTada<{
  introspection: Schema;
  disableMasking: true;
  scalars: { DateTime: string; Numeric: number | string };
}>;

const asItStands = (text: string) => text;

/**
 * Each function creates an operation for one backend service:
 *   identity(`query profile { profile { firstName } }`)
 * The operation's types come from the service's GraphQL schema in `contracts/`. `npm run check`
 * reports operations that don't match the schema.
 */
export const identity = asItStands as unknown as Documents<Identity>;
export const booking = asItStands as unknown as Documents<Booking>;
export const park = asItStands as unknown as Documents<Park>;
