/**
 * Builds the web app of the brand in APP_BRAND into dist/web/<brand>. Does nothing if the sources and
 * settings are the same as in the last build.
 */
import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, globSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { buildSettings, type Settings } from '../settings.ts';

function stop(reason: string): never {
  console.error(reason);
  process.exit(1);
}

if (existsSync('.env')) process.loadEnvFile();
let settings: Settings;
try {
  settings = buildSettings();
} catch (error) {
  stop((error as Error).message);
}

const brand = settings.APP_BRAND;
const folder = `dist/web/${brand}`;
const stamp = `${folder}.hash`;

const sources = createHash('sha256').update(JSON.stringify(settings));
const paths = globSync([
  '{src,public}/**/*.*',
  '{index,settings,app.config}.ts',
  '{babel,metro}.config.js',
  'package-lock.json',
]);
for (const path of paths.sort()) {
  if (!/\.test\.tsx?$/.test(path)) sources.update(path).update(readFileSync(path));
}
const hash = sources.digest('hex');

if (!existsSync(stamp) || readFileSync(stamp, 'utf8') !== hash) {
  console.log(`Building the web app of ${brand}.`);
  rmSync(stamp, { force: true });
  const build = spawnSync('expo', ['export', '--platform', 'web', '--output-dir', folder], {
    env: { ...process.env, EXPO_OFFLINE: '1', CI: '1', EXPO_NO_TELEMETRY: '1' },
    encoding: 'utf8',
  });
  if (build.status !== 0) stop(build.stdout + build.stderr);
  writeFileSync(stamp, hash);
}
