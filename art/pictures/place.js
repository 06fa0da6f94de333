// Moves the rendered images in this folder to the app or to the sandbox's parks.
import { execFileSync } from 'node:child_process';
import { globSync, statSync } from 'node:fs';
import { basename, join } from 'node:path';

/** Images for the app, with their target files and the crop. */
const inApp = {
  start: { start: '' },
  sunset: { 'orx/start': '' },
  landing: { 'orx/orx-feedback': '' },
  wishing: {
    'wishes/wishingTree-detail': '1080x1080+400+0',
    'wishes/wishingTree-banner-initial': '1512x720+0+20',
  },
  wish_card: { 'wishes/wishingTree-banner-pending': '' },
  wish_bell: { 'wishes/wishingTree-banner-result': '' },
  wish_star: { 'wishes/makeAWish-confirmation': '' },
};
const root = join(import.meta.dirname, '../..');

function store(file, target, quality, part) {
  const crop = part ? ['-crop', part, '+repage', '-resize', '1024'] : [];
  const options = ['-strip', '-interlace', 'Plane', '-sampling-factor', '4:2:0', '-quality'];
  execFileSync('convert', [file, ...crop, ...options, quality, join(root, target)]);
  console.log(`${Math.round(statSync(join(root, target)).size / 1024)} KB ${target}`);
}

for (const file of globSync(join(import.meta.dirname, '*.png'))) {
  const name = basename(file, '.png');
  for (const [target, part] of Object.entries(inApp[name] ?? {})) {
    store(file, `src/assets/images/${target}.jpg`, '76', part);
  }
  if (!inApp[name]) store(file, `sandbox/pictures/${name}.jpg`, '80');
}
