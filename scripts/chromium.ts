import { spawnSync } from 'node:child_process';
import { delimiter, join } from 'node:path';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
const applications = ['Google Chrome', 'Chromium'].map(
  name => `/Applications/${name}.app/Contents/MacOS/${name}`,
);

/**
 * Returns the path of the installed Chromium or Chrome. Returns undefined if there is none, and
 * Playwright then uses its own browser.
 */
export function findChromium(): string | undefined {
  const folders = (process.env.PATH ?? '').split(delimiter);
  const onPath = names.flatMap(name => folders.map(folder => join(folder, name)));
  return [process.env.CHROMIUM_PATH ?? '', ...onPath, ...applications].find(
    // Starts each file to test it, because on some systems the file only prints how to install the
    // browser.
    path => path !== '' && spawnSync(path, ['--version']).status === 0,
  );
}
