import { once } from 'node:events';
import { readFile } from 'node:fs/promises';
import { Worker } from 'node:worker_threads';
import type { Locator } from '@playwright/test';
import type { CultureCode } from '../src/i18n/languages.ts';
import { getToken, store, storeGuest } from './deviceStorage.ts';
import {
  createGuestActions,
  exposeNavigation,
  type guests,
  waitUntilTappable,
} from './guestActions.ts';
import { expect, test as inSandbox } from './sandbox.ts';
import { findUnreachableText } from './unreachableText.ts';

interface Reader extends ReturnType<typeof createGuestActions> {
  /**
   * Compares the texts on the screen with the snapshot `name` in `e2e/screenText/`. `part` limits
   * the comparison to one element.
   */
  reads(name: string, part?: Locator): Promise<void>;
  press(testId: string): Promise<void>;
  open(route: string, params: object): Promise<void>;
}

interface Reading {
  /**
   * Writes the entries of `stored` into the device's storage, and then starts the app in the given
   * language. Signs in `guest`, if there is one.
   */
  start(
    culture: CultureCode,
    guest?: (typeof guests)['anna'],
    stored?: Record<string, string>,
  ): Promise<Reader>;
}

/** Returns the unix seconds of a time in Amsterdam in summer, such as "2027-06-16 15:00". */
export const at = (time: string) => Date.parse(`${time}+02:00`) / 1000;

/**
 * Runs in the browser. Hides covered screens and icons without a name, so that the snapshots don't
 * contain them.
 */
function leaveOut() {
  const style = new CSSStyleSheet();
  style.replaceSync('[inert], [inert] *, svg:not([aria-label]) { visibility: hidden !important }');
  document.adoptedStyleSheets.push(style);
}

/**
 * Playwright's `test`, which runs each test on the same simulated day, because many texts contain
 * dates. The browser and a separate sandbox both use the clock in `screenText/clock.js`.
 */
export const test = inSandbox.extend<Reading, { day: string }>({
  day: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the names that a fixture takes.
    async ({}, use) => {
      const execArgv = ['--disable-warning=MODULE_TYPELESS_PACKAGE_JSON'];
      const sandbox = new Worker(new URL('screenText/sandbox.ts', import.meta.url), { execArgv });
      const [address] = await once(sandbox, 'message');
      process.env.APP_ADDRESS = address;
      await use(address);
      await sandbox.terminate();
    },
    { scope: 'worker', auto: true },
  ],

  start: async ({ page, brand }, use, testInfo) => {
    await page.addInitScript({ path: 'e2e/screenText/clock.js' });
    await page.addInitScript(leaveOut);
    const open = await exposeNavigation(page);

    await use(async (selectedCulture, guest, stored) => {
      if (guest) await storeGuest(page, brand, await getToken(page, guest));
      const known = { launchedBefore: 'true', onboarded: 'true', selectedCulture };
      // Removes the responses that the app has saved. The simulated clock starts at the same time
      // whenever the app starts, so the app would treat old responses as new, and not refetch them.
      const forgotten = { REACT_QUERY_OFFLINE_CACHE: '' };
      await store(page, brand, { ...known, ...forgotten, ...stored });
      await page.goto(`/${brand}`);
      return {
        ...createGuestActions(page),
        open,
        async press(testId) {
          // Waits until the screen accepts taps, because a new screen ignores them for a moment.
          await waitUntilTappable(page);
          await page.getByTestId(testId).filter({ visible: true }).first().click();
        },
        async reads(name, part = page.locator('body')) {
          const read = async () => `${await part.ariaSnapshot()}\n`;
          const file = `${name}-${selectedCulture.slice(0, 2)}.yml`;
          const kept = await readFile(testInfo.snapshotPath(file), 'utf8').catch(() => '');
          const isNew = !kept || testInfo.config.updateSnapshots === 'changed';
          // Waits until the texts match the snapshot, because the screen may still be loading. A
          // new snapshot is taken after five seconds.
          const timeout = isNew ? 5000 : 20_000;
          await expect
            .poll(read, { timeout })
            .toBe(kept)
            .catch(() => {});
          // Compares the plain text. `toMatchAriaSnapshot` would replace the numbers with patterns,
          // and so miss wrong numbers.
          expect.soft(await read()).toMatchSnapshot(file);
          await waitUntilTappable(page);
          expect.soft(await page.evaluate(findUnreachableText), 'Unreachable text').toEqual([]);
        },
      };
    });
  },
});
