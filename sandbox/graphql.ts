import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import {
  buildSchema,
  type DocumentNode,
  defaultFieldResolver,
  execute,
  GraphQLError,
  type GraphQLResolveInfo,
  type GraphQLSchema,
  isInputObjectType,
  parse,
  validate,
} from 'graphql';
import { originOf, readRecord, sendJson, type Visit } from './http.ts';
import { known } from './known.ts';
import type { Guest } from './samples/guests.ts';
import { forms } from './valueFormats.ts';
import { type LogEntry, record, takeNext, type World } from './worlds.ts';

/** Data that a resolver gets in addition to its arguments. */
export interface Context {
  world: World;
  origin: string;
  /**
   * Signed-in guest, or undefined if the operation needs no access token. The type leaves out
   * undefined, so that resolvers for signed-in guests don't have to check for it.
   */
  guest: Guest;
}

/** Resolvers by operation name. The types of their arguments come from `schema/`. */
export type Resolvers<Operations> = {
  [Name in keyof Operations]?: (args: Operations[Name], context: Context) => unknown;
};

export interface Service<Operations = Record<string, never>> {
  /**
   * Returns whether the operation needs the guest's access token. If not, the sandbox rejects a
   * request that contains one.
   */
  wantsToken(operation: string): boolean;
  resolvers: Resolvers<Operations>;
}

/** Error that the sandbox returns in the same format as the backend services. */
export class RejectedRequest extends Error {
  errorCode: number | undefined;
  constructor(message: string, errorCode?: number) {
    super(message);
    this.errorCode = errorCode;
  }
}

/**
 * Beginning of the error message for a request that only a bug in the app can cause. The tests fail
 * if the log contains this message, even if the app has ignored the error.
 */
export const CLIENT_BUG = 'This can’t be meant: ';

export class ClientBug extends RejectedRequest {
  constructor(reason: string) {
    super(CLIENT_BUG + reason);
  }
}

/** Request that is being processed, with its entry in the log and the status of the response. */
interface Call {
  service: Service;
  visit: Visit;
  entry: LogEntry;
  status: number;
}

function guestOf({ req, world }: Visit): Guest | undefined {
  const [, accessToken = ''] = /^Bearer (.+)$/.exec(req.headers.authorization ?? '') ?? [];
  const token = world.accessTokens.get(accessToken);
  const { accessTokenSeconds, guests } = world.state;
  if (token && Date.now() / 1000 < token.since + accessTokenSeconds) return guests[token.email];
}

type Arguments = Record<string, unknown>;

/**
 * Rejects an operation whose request object is missing. The contracts allow null for it, but the
 * real services couldn't process it.
 */
function refuseWithoutRequest(args: Arguments, info: GraphQLResolveInfo) {
  const field = info.parentType.getFields()[info.fieldName];
  const missing = field?.args.find(({ name, type }) => isInputObjectType(type) && !args[name]);
  if (missing) throw new ClientBug(`${missing.name} is missing`);
}

function refuseWrongValue(args: Arguments, { fieldName }: GraphQLResolveInfo, world: World) {
  // Uses `JSON.stringify` only to visit all values, including nested ones.
  JSON.stringify(args, (name, value) => {
    const form = forms[`${fieldName}.${name}`] ?? forms[name];
    const isKnown = known[`${fieldName}.${name}`] ?? known[name];
    if (value === null) return value;
    if (form && !form.test(value)) throw new ClientBug(`${name} "${value}"`);
    if (isKnown && !isKnown(world.state, value))
      throw new ClientBug(`${name} "${value}" is unknown`);
    return value;
  });
}

/**
 * Rejects a request with an unexpected content type or a needless access token. The app must send
 * the token only where it is needed, because the receiver could act as the guest.
 */
function refuseWrongHeaders({ service, visit }: Call, { fieldName }: GraphQLResolveInfo) {
  const { 'content-type': type = 'none', authorization } = visit.req.headers;
  if (!type.startsWith('application/json')) throw new ClientBug(`content-type ${type}`);
  if (authorization && !service.wantsToken(fieldName)) throw new ClientBug('needless access token');
}

async function answerField(args: Arguments, call: Call, info: GraphQLResolveInfo) {
  const { service, visit, entry } = call;
  const { world } = visit;
  refuseWrongHeaders(call, info);
  const next = takeNext(world, info.fieldName);
  if (next?.delay) await wait(next.delay);
  if (next?.status) call.status = next.status;
  if (next && (next.message !== undefined || next.errorCode || call.status >= 400)) {
    throw new RejectedRequest(next.message ?? 'refused', next.errorCode);
  }
  const guest = guestOf(visit);
  if (service.wantsToken(info.fieldName) && !guest)
    throw new RejectedRequest('invalid access token', 4);
  refuseWithoutRequest(args, info);
  refuseWrongValue(args, info, world);
  if (next && 'data' in next) return next.data;
  const resolver = service.resolvers[info.fieldName];
  if (!resolver) {
    entry.note = 'no resolver';
    return null;
  }
  return resolver(args as never, { world, origin: originOf(visit), guest: guest as Guest });
}

const fieldResolver = (source: unknown, args: Arguments, call: Call, info: GraphQLResolveInfo) =>
  source === call ? answerField(args, call, info) : defaultFieldResolver(source, args, call, info);

/**
 * Returns the response to a failed request. Like the backend services, it puts `errorCode` beside
 * the message, and not into `extensions`.
 */
const failure = (errors: readonly GraphQLError[]) => ({
  errors: errors.map(({ message, originalError, path }) => ({
    // An error has no path if the request itself is invalid. Only a bug in the app can cause this.
    message: path ? message : CLIENT_BUG + message,
    errorCode: (originalError as RejectedRequest | undefined)?.errorCode,
  })),
});

function read(schema: GraphQLSchema, query: unknown) {
  try {
    const document = parse(String(query));
    return { document, errors: validate(schema, document) };
  } catch (error) {
    return { errors: [error as GraphQLError] };
  }
}

const fieldsOf = (document?: DocumentNode) =>
  document?.definitions
    .flatMap(part => (part.kind === 'OperationDefinition' ? part.selectionSet.selections : []))
    .map(field => (field.kind === 'Field' ? field.name.value : '…'))
    .join(' ');

const withoutPasswords = (variables: unknown) =>
  JSON.parse(JSON.stringify(variables ?? {}), (name, value) =>
    /password/i.test(name) && typeof value === 'string' ? '•••' : value,
  );

/**
 * Returns a function that processes requests with the schema of the contract. Invalid requests fail
 * as they do at the real service.
 */
export function graphqlService(name: string, service: Service) {
  const sdl = readFileSync(join(import.meta.dirname, `../contracts/${name}.graphql`), 'utf8');
  const schema = buildSchema(sdl);

  return async (visit: Visit) => {
    const { query, variables } = await readRecord(visit);
    const { document, errors } = read(schema, query);
    const entry = record(visit.world, {
      service: name,
      operation: fieldsOf(document) ?? 'unreadable',
      variables: withoutPasswords(variables),
      authorization: visit.req.headers.authorization,
    });
    const call: Call = { service, visit, entry, status: 200 };
    const result =
      document && errors.length === 0
        ? await execute({
            schema,
            document,
            rootValue: call,
            contextValue: call,
            variableValues: variables as Record<string, unknown>,
            fieldResolver,
          })
        : { errors };
    entry.status = call.status;
    const answer = result.errors?.length ? failure(result.errors) : result;
    entry.error = answer.errors?.[0]?.message;
    for (const { originalError } of result.errors ?? []) {
      const expected =
        originalError instanceof RejectedRequest || originalError instanceof GraphQLError;
      if (originalError && !expected) console.error(originalError);
    }
    sendJson(visit, answer, call.status);
  };
}
