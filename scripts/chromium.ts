import { spawnSync } from 'node:child_process';
import { delimiter, join } from 'node:path';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
const applications = ['Google Chrome', 'Chromium'].map(
  name => `/Applications/${name}.app/Contents/MacOS/${name}`,
);

/** The browser that this machine has; undefined leaves the choice to Playwright's own. */
export function findChromium(): string | undefined {
  const folders = (process.env.PATH ?? '').split(delimiter);
  const onPath = names.flatMap(name => folders.map(folder => join(folder, name)));
  return [process.env.CHROMIUM_PATH ?? '', ...onPath, ...applications].find(
    // Some systems have a file of that name that only says how to install it.
    path => path !== '' && spawnSync(path, ['--version']).status === 0,
  );
}
