/**
 * Fails if the app starts a listener or a timer that nothing can stop, because it would keep running after
 * its screen has closed.
 */
import { relative } from 'node:path';
import ts from 'typescript';
import { findLeaks } from './findLeaks.ts';

/**
 * Files that aren't checked. Their listeners run as long as the app, or stop in a way that
 * `findLeaks` doesn't recognise.
 */
const lasting = ['sound', 'lock', 'start'].map(name => `src/platform/${name}/index.ts`);

const { fileNames, options } = ts.parseJsonConfigFileContent(
  ts.readConfigFile('tsconfig.json', ts.sys.readFile).config,
  ts.sys,
  '.',
);
// Leaves out the web implementations, because guests don't use the web build.
const paths = fileNames
  .map(path => relative('.', path))
  .filter(path => /^src\/.*(?<!\.test|\.web|\.d)\.tsx?$/.test(path) && !lasting.includes(path));
const found = findLeaks(ts.createProgram(paths, options), paths);
if (found.length > 0) console.error(found.join('\n'));
else console.log(`${paths.length} files stop their listeners and timers`);
process.exitCode = Number(found.length > 0);
