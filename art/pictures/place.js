// Stores the rendered pictures that lie here where they are shown: some come with the app, the others
// belong to the sandbox's parks.
import { execFileSync } from 'node:child_process';
import { globSync, statSync } from 'node:fs';
import { basename, join } from 'node:path';

const inApp = { start: 'start', sunset: 'orx/start', landing: 'orx/orx-feedback' };
const root = join(import.meta.dirname, '../..');

for (const file of globSync(join(import.meta.dirname, '*.png'))) {
  const name = basename(file, '.png');
  const target = inApp[name]
    ? join(root, `src/app/assets/images/${inApp[name]}.jpg`)
    : join(root, `sandbox/pictures/${name}.jpg`);
  const options = ['-strip', '-interlace', 'Plane', '-sampling-factor', '4:2:0', '-quality'];
  execFileSync('convert', [file, ...options, inApp[name] ? '76' : '80', target]);
  console.log(`${Math.round(statSync(target).size / 1024)} KB ${target.slice(root.length + 1)}`);
}
