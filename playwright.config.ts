import { defineConfig } from '@playwright/test';
import type { AppOptions } from './e2e/sandbox.ts';
import { findChromium } from './scripts/chromium.ts';

// The test processes read this file again and find the answer here.
process.env.CHROMIUM_PATH ??= findChromium() ?? '';

const phone = { viewport: { width: 390, height: 844 }, isMobile: true, hasTouch: true };
const tablet = { viewport: { width: 1194, height: 834 }, isMobile: true, hasTouch: true };

/** Every walk runs on a phone in the main brand; one marked @orlimont or @tablet there as well. */
export default defineConfig<AppOptions>({
  testDir: 'e2e',
  globalSetup: './e2e/globalSetup.ts',
  outputDir: 'dist/e2e',
  snapshotPathTemplate: 'e2e/screenText/{projectName}/{arg}{ext}',
  fullyParallel: true,
  // A browser draws on several processors: more walks at once take as long, each slower than a guest.
  workers: '50%',
  reporter: 'list',
  // Limits only catch what hangs: a busy machine takes its time.
  timeout: 120_000,
  expect: { timeout: 20_000 },
  forbidOnly: Boolean(process.env.CI),
  use: {
    launchOptions: { executablePath: process.env.CHROMIUM_PATH || undefined },
    contextOptions: { reducedMotion: 'reduce' },
    locale: 'en-GB',
    timezoneId: 'Europe/Amsterdam',
    trace: 'retain-on-failure',
  },
  projects: [
    { name: 'tovema', use: { brand: 'tovema', ...phone } },
    { name: 'orlimont', grep: /@orlimont/, use: { brand: 'orlimont', ...phone } },
    { name: 'tablet', grep: /@tablet/, use: { brand: 'tovema', ...tablet } },
  ],
});
