import {
  type GraphQLInputType,
  type GraphQLSchema,
  isEnumType,
  isInputObjectType,
  isListType,
  isNonNullType,
} from 'graphql';

const scalars: Record<string, string> = {
  String: 'string',
  ID: 'string',
  Int: 'number',
  Float: 'number',
  Boolean: 'boolean',
  // GraphQL can't declare the fields of this scalar. Its type is copied from the comment in
  // contracts/park.graphql.
  ActivityBookParticipants: 'Record<string, { id: number; lastName?: string }>',
};

const write = (type: GraphQLInputType): string =>
  isNonNullType(type) ? writeGiven(type.ofType) : `${writeGiven(type)} | null`;

function writeGiven(type: GraphQLInputType): string {
  if (isListType(type)) return `Array<${write(type.ofType)}>`;
  if (isEnumType(type)) {
    const names = type.getValues().map(({ name }) => `'${name}'`);
    return names.join(' | ');
  }
  return isInputObjectType(type) ? type.name : (scalars[type.name] ?? 'unknown');
}

type Member = { name: string; type: GraphQLInputType };

const writeMember = ({ name, type }: Member) =>
  `${name}${isNonNullType(type) ? '' : '?'}: ${write(type)}`;

/**
 * Returns the type of an operation's argument. An input object is always required, even if the
 * contract makes it optional, because the sandbox rejects operations without it.
 */
const writeArgument = (argument: Member) =>
  isInputObjectType(argument.type)
    ? `${argument.name}: ${argument.type.name}`
    : writeMember(argument);

/** Returns TypeScript types for the arguments of all operations in a contract, for the sandbox's resolvers. */
export function requestTypes(schema: GraphQLSchema): string {
  const roots = [schema.getQueryType(), schema.getMutationType()];
  const operations = roots.flatMap(root => Object.values(root?.getFields() ?? {}));
  const requests = Object.values(schema.getTypeMap()).filter(isInputObjectType);
  return [
    'export interface Operations {',
    ...operations.map(({ name, args }) => `  ${name}: { ${args.map(writeArgument).join('; ')} };`),
    '}',
    ...requests.flatMap(request => [
      `\nexport interface ${request.name} {`,
      ...Object.values(request.getFields()).map(field => `  ${writeMember(field)};`),
      '}',
    ]),
    '',
  ].join('\n');
}
