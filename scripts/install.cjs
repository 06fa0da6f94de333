/**
 * Runs before every start and test, under whatever Node the machine has: installs the packages
 * that are missing or older than package-lock.json says. Node 26, which everything else runs on,
 * is one of them.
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
    // npm's list still names a package whose folder is gone.
    return entry ? entry.version === version && existsSync(place) : optional;
  });

if (!complete) {
  console.log('Installing the packages. The first time takes some minutes.');
  const command = installed ? 'install --no-save' : 'ci';
  execSync(`npm ${command} --include=dev --include=optional --no-audit --no-fund`, {
    stdio: 'inherit',
  });
}
