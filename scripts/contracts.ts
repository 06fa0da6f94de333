/**
 * Keeps the types of the app and of the sandbox in step with the services' contracts.
 *   npm run contracts        writes for each service, from contracts/*.graphql, the types of what the
 *                            app may ask and those of what the sandbox's resolvers take
 *   npm run contracts check  fails where such a file is out of date, or where a document in src/
 *                            asks for something that its service does not offer
 */
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { minifyIntrospection, outputIntrospectionFile } from '@gql.tada/internal';
import { buildSchema, type GraphQLSchema, introspectionFromSchema, parse, validate } from 'graphql';
import { globSync } from 'tinyglobby';
import { requestTypes } from './requestTypes.ts';

/** The tag of a document in the app's code → its schema. */
const services = { identity: 'identity', booking: 'reservation', park: 'park' };
const folders = { app: 'src/services/schema', sandbox: 'sandbox/schema' };
const problems: string[] = [];
const checking = process.argv[2] === 'check';
const schemas: Record<string, GraphQLSchema> = {};

function keep(path: string, types: string) {
  if (!checking) writeFileSync(path, types);
  else if (readFileSync(path, 'utf8') !== types) problems.push(`${path}: run npm run contracts`);
}

for (const folder of Object.values(folders)) mkdirSync(folder, { recursive: true });
for (const [service, file] of Object.entries(services)) {
  const contract = readFileSync(`contracts/${file}.graphql`, 'utf8');
  // Gaps in a list end where its answer comes in: see src/services/client.ts.
  const schema = buildSchema(contract.replace(/\[(\w+)\]/g, '[$1!]'));
  schemas[service] = schema;
  const written = outputIntrospectionFile(minifyIntrospection(introspectionFromSchema(schema)), {
    fileType: '.d.ts',
    shouldPreprocess: true,
  });
  // What follows declares the one schema of a program; this one has three.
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
if (checking) console.log(`${documents} documents agree with the contracts`);
