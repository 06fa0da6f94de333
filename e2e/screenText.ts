import { once } from 'node:events';
import { readFile } from 'node:fs/promises';
import { Worker } from 'node:worker_threads';
import type { Locator } from '@playwright/test';
import { getToken, store, storeGuest } from './deviceStorage.ts';
import {
  createGuestActions,
  exposeNavigation,
  type guests,
  waitUntilTappable,
} from './guestActions.ts';
import { expect, test as inSandbox } from './sandbox.ts';
import { findUnreachableText } from './unreachableText.ts';

type Culture = 'nl-NL' | 'de-DE' | 'fr-FR' | 'da-DK' | 'en-US';

interface Reader extends ReturnType<typeof createGuestActions> {
  /** Compares what somebody reads now, on the whole page or in a part of it, with what stands in e2e/screenText/. */
  reads(name: string, part?: Locator): Promise<void>;
  press(testId: string): Promise<void>;
  /** Any page, by the name of its route. */
  open(route: string, params: object): Promise<void>;
}

interface Reading {
  /** Opens the app in a language, for a guest who is signed in, or for nobody. */
  start(
    culture: Culture,
    guest?: (typeof guests)['anna'],
    stored?: Record<string, string>,
  ): Promise<Reader>;
}

/** Unix seconds of a summer's day and time in Amsterdam: "2027-06-16 15:00". */
export const at = (time: string) => Date.parse(`${time}+02:00`) / 1000;

/** Runs in the page. What lies under another page is not read, nor are icons without a name. */
function leaveOut() {
  const style = new CSSStyleSheet();
  style.replaceSync('[inert], [inert] *, svg:not([aria-label]) { visibility: hidden !important }');
  document.adoptedStyleSheets.push(style);
}

/** Walks on one day, on which both the browser and a sandbox of their own stand: see screenText/clock.js. */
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

  start: async ({ page, brand }, use, walk) => {
    await page.addInitScript({ path: 'e2e/screenText/clock.js' });
    await page.addInitScript(leaveOut);
    const open = await exposeNavigation(page);

    await use(async (selectedCulture, guest, stored) => {
      if (guest) await storeGuest(page, brand, await getToken(page, guest));
      const known = { launchedBefore: 'true', onboarded: 'true', selectedCulture };
      // The clock begins anew with each start: what an earlier one has fetched would still pass for new.
      const forgotten = { REACT_QUERY_OFFLINE_CACHE: '' };
      await store(page, brand, { ...known, ...forgotten, ...stored });
      await page.goto(`/${brand}`);
      return {
        ...createGuestActions(page),
        open,
        async press(testId) {
          // No guest is as quick as a text is read here.
          await waitUntilTappable(page);
          await page.getByTestId(testId).filter({ visible: true }).first().click();
        },
        async reads(name, part = page.locator('body')) {
          const read = async () => `${await part.ariaSnapshot()}\n`;
          const file = `${name}-${selectedCulture.slice(0, 2)}.yml`;
          const kept = await readFile(walk.snapshotPath(file), 'utf8').catch(() => '');
          const isNew = !kept || walk.config.updateSnapshots === 'changed';
          // Until all of it is there.
          const timeout = isNew ? 5000 : 20_000;
          await expect
            .poll(read, { timeout })
            .toBe(kept)
            .catch(() => {});
          // Playwright's own kind of reading keeps a pattern in the place of each number.
          expect.soft(await read()).toMatchSnapshot(file);
          await waitUntilTappable(page);
          expect.soft(await page.evaluate(findUnreachableText), 'No scrolling shows').toEqual([]);
        },
      };
    });
  },
});
