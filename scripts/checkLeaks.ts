/**
 * Fails where something begins that nobody can end any more: a listener, a watch or a timer would
 * outlive its screen. Whatever gives back its own end (a function, or something with `remove`) has to
 * hand it to somebody.
 */
import { relative } from 'node:path';
import ts from 'typescript';
import { findLeaks } from './findLeaks.ts';

/** They last as long as the app, or end by another name. */
const lasting = ['src/platform/sound/index.ts', 'src/platform/lock/index.ts'];

const { fileNames, options } = ts.parseJsonConfigFileContent(
  ts.readConfigFile('tsconfig.json', ts.sys.readFile).config,
  ts.sys,
  '.',
);
// What only runs in a browser never reaches a guest.
const paths = fileNames
  .map(path => relative('.', path))
  .filter(path => /^src\/.*(?<!\.test|\.web|\.d)\.tsx?$/.test(path) && !lasting.includes(path));
const found = findLeaks(ts.createProgram(paths, options), paths);
if (found.length > 0) console.error(found.join('\n'));
else console.log(`${paths.length} files end what they begin`);
process.exitCode = Number(found.length > 0);
