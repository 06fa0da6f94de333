/** Installs Chromium for the end-to-end tests, if this machine has no browser that they can use. */
import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { chromium } from '@playwright/test';
import { findChromium } from './chromium.ts';

const missing = () => !findChromium() && !existsSync(chromium.executablePath());
const run = (command: string) => spawnSync(command, { shell: true, stdio: 'ignore' });

if (missing() && process.getuid?.() === 0) {
  run('apt-get update && DEBIAN_FRONTEND=noninteractive apt-get install -y chromium');
}
if (missing()) run('playwright install chromium');
if (missing()) {
  console.error('No Chromium: install it (Debian: apt-get install chromium) or set CHROMIUM_PATH.');
  process.exit(1);
}
