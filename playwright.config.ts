import { defineConfig } from '@playwright/test';
import type { AppOptions } from './e2e/sandbox.ts';
import { findChromium } from './scripts/chromium.ts';

// Searches for Chromium only once. Each test process runs this file again, and finds the path in
// this variable.
process.env.CHROMIUM_PATH ??= findChromium() ?? '';

const phone = { viewport: { width: 390, height: 844 }, isMobile: true, hasTouch: true };
const tablet = { viewport: { width: 1194, height: 834 }, isMobile: true, hasTouch: true };

/**
 * Runs all end-to-end tests on a phone with Tovema. Tests with the tag @orlimont or @tablet run
 * once more, with Orlimont or on a tablet.
 */
export default defineConfig<AppOptions>({
  testDir: 'e2e',
  globalSetup: './e2e/globalSetup.ts',
  outputDir: 'dist/e2e',
  snapshotPathTemplate: 'e2e/screenText/{projectName}/{arg}{ext}',
  fullyParallel: true,
  // More test processes would not be faster, because each browser uses several processors.
  workers: '50%',
  reporter: 'list',
  // Timeouts of a test and of an expectation, in milliseconds. They are long, because a busy
  // computer can be slow.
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
