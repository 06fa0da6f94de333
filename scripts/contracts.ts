/**
 * Generates types from the contracts of the backend services, contracts/*.graphql.
 *   npm run contracts        writes the types for the app's GraphQL documents and the sandbox's resolvers
 *   npm run contracts check  fails if these types are outdated, or if a GraphQL document in src/ doesn't
 *                            match its contract
 */
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { minifyIntrospection, outputIntrospectionFile } from '@gql.tada/internal';
import { buildSchema, type GraphQLSchema, introspectionFromSchema, parse, validate } from 'graphql';
import { globSync } from 'tinyglobby';
import { requestTypes } from './requestTypes.ts';

/**
 * File names of the contracts, by the function that contains a GraphQL document. For example, a
 * document in `booking(…)` must match contracts/reservation.graphql.
 */
const services = { identity: 'identity', booking: 'reservation', park: 'park' };
const folders = { app: 'src/services/schema', sandbox: 'sandbox/schema' };
const problems: string[] = [];
const checking = process.argv[2] === 'check';
const schemas: Record<string, GraphQLSchema> = {};

function keep(path: string, types: string) {
  if (!checking) writeFileSync(path, types);
  else if (readFileSync(path, 'utf8') !== types) problems.push(`${path}: run "npm run contracts"`);
}

for (const folder of Object.values(folders)) mkdirSync(folder, { recursive: true });
for (const [service, file] of Object.entries(services)) {
  const contract = readFileSync(`contracts/${file}.graphql`, 'utf8');
  // Declares that lists contain no null, because src/services/client.ts removes the null items of a
  // response.
  const schema = buildSchema(contract.replace(/\[(\w+)\]/g, '[$1!]'));
  schemas[service] = schema;
  const written = outputIntrospectionFile(minifyIntrospection(introspectionFromSchema(schema)), {
    fileType: '.d.ts',
    shouldPreprocess: true,
  });
  // Leaves out the end of the generated file. It declares this schema as the only one of the app,
  // but the app has three.
  const types = written.slice(0, written.indexOf('import * as gqlTada'));
  keep(`${folders.app}/${service}.d.ts`, types);
  keep(`${folders.sandbox}/${file}.d.ts`, requestTypes(buildSchema(contract)));
}

const documentsOf = /\b(identity|booking|park)\(\s*(?:\/\*.*?\*\/\s*)?`([^`]*)`/g;
let documents = 0;
for (const path of checking ? globSync('src/**/*.{ts,tsx}') : []) {
  for (const [, service = '', text = ''] of readFileSync(path, 'utf8').matchAll(documentsOf)) {
    documents++;
    const schema = schemas[service];
    if (!schema) continue;
    for (const error of validate(schema, parse(text))) {
      problems.push(`${path}: ${error.message}`);
    }
  }
}

if (problems.length > 0) {
  console.error(problems.join('\n'));
  process.exit(1);
}
if (checking) console.log(`${documents} GraphQL documents match the contracts`);
