/**
 * Installs the packages that are missing or have another version than in package-lock.json. Runs before every
 * start and test, with the machine's own version of Node. One of the packages is Node 26, which runs
 * everything else.
 */
const { execSync } = require('node:child_process');
const { existsSync, readFileSync } = require('node:fs');

const read = file => {
  try {
    return JSON.parse(readFileSync(file, 'utf8')).packages;
  } catch {
    return undefined;
  }
};

const wanted = read('package-lock.json');
const installed = read('node_modules/.package-lock.json');
const complete =
  installed &&
  Object.entries(wanted).every(([place, { version, optional }]) => {
    if (place === '') return true;
    const entry = installed[place];
    // Checks the folder, too, because npm's list can contain a package whose folder was deleted.
    return entry ? entry.version === version && existsSync(place) : optional;
  });

if (!complete) {
  console.log('Installing the packages. The first time takes some minutes.');
  const command = installed ? 'install --no-save' : 'ci';
  execSync(`npm ${command} --include=dev --include=optional --no-audit --no-fund`, {
    stdio: 'inherit',
  });
}
