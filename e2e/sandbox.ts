import { test as base, expect, type Page } from '@playwright/test';
import { CLIENT_BUG } from '../sandbox/graphql.ts';
import type { NextAnswer } from '../sandbox/worlds.ts';
import { createFailureReport } from './failureReport.ts';

export { expect };

declare global {
  interface Window {
    /** Controls of the simulated phone. */
    device: {
      set(conditions: Record<string, unknown>): void;
      openLink(url: string, kind?: 'app' | 'dynamic' | 'attribution'): boolean;
      back(): void;
      shake(): void;
      /** Opens a keyboard with this height in points. 0 closes it. */
      keyboard(points: number): void;
      /** Simulates blowing into the microphone. */
      blow(milliseconds?: number): void;
      /** Simulates the reactions of a door's lock. */
      lock: {
        hold(): void;
        refuse(): void;
        wrongKey(): void;
        state(): { trying: boolean; listening: boolean; offersToPay: boolean; keys: string[] };
      };
      /** Returns the events that the app has added to the calendar. */
      calendar(): unknown[];
      leave(): void;
      comeBack(): void;
      /** Quits the app. */
      close?(): void;
      /** Returns the names of the phone's events that still have a listener. */
      heardBy(): string[];
    };
  }
}

export interface AppOptions {
  brand: 'tovema' | 'orlimont';
}

/**
 * Aborts the first response to an operation. The service has processed the request, unless
 * `arrives` is false.
 */
export async function dropFirstResponse(page: Page, operation: string, arrives = true) {
  let isLost = false;
  await page.route(/graphql/, async route => {
    if (isLost || !route.request().postData()?.includes(`${operation}(`)) return route.fallback();
    isLost = true;
    if (arrives) await route.fetch();
    await route.abort();
  });
}

/** Entry of the sandbox's log: a request to a service, or something that the app has reported. */
export interface LogEntry {
  seq: number;
  at: string;
  service?: string;
  operation?: string;
  variables?: Record<string, unknown>;
  authorization?: string;
  status?: number;
  /** Reason why the sandbox rejected the request. */
  error?: string;
  event?: string;
  name?: string;
  params?: Record<string, unknown>;
}

export interface Sandbox {
  /** Prepares the next responses of an operation. */
  next(answer: Omit<NextAnswer, 'times'> & { times?: number }): Promise<void>;
  /** Changes the sample data. */
  state(change: Record<string, unknown>): Promise<void>;
  reset(): Promise<void>;
  log(since?: number): Promise<LogEntry[]>;
}

/**
 * Runs in the browser. Throws if the top screen is inert for too long, because a test that only
 * reads the screen wouldn't notice.
 */
function watchForBlockedScreen() {
  const CHECK_INTERVAL_MS = 250;
  /**
   * Longest time that a new screen may be inert, in milliseconds. A busy computer needs two seconds
   * to open one.
   */
  const BLOCKED_TIMEOUT_MS = 4000;
  /** Heights at which the screen is checked, as parts of the window's height. */
  const heights = [0.3, 0.5, 0.7];
  let since = 0;

  const isBlocked = () => {
    // `elementFromPoint` ignores inert elements. They become inert again before the browser
    // renders.
    const covered = document.querySelectorAll('[inert]');
    for (const element of covered) element.removeAttribute('inert');
    const top = heights.map(height =>
      document.elementFromPoint(innerWidth / 2, innerHeight * height),
    );
    for (const element of covered) element.setAttribute('inert', '');
    return top.some(element => element?.closest('[inert]'));
  };
  // Uses the browser's real clock, because a test can stop the simulated one.
  const now = performance.now.bind(performance);
  setInterval(() => {
    if (!isBlocked()) since = 0;
    else if (!since) since = now();
    else if (now() - since > BLOCKED_TIMEOUT_MS) {
      since = Number.POSITIVE_INFINITY;
      throw new Error('What lies on top can be seen but not pressed');
    }
  }, CHECK_INTERVAL_MS);
}

/**
 * Closes the app and expects that no listener is left. A listener would stay active behind the next
 * screens.
 */
async function closeApp(page: Page) {
  await page.evaluate(() => window.device?.close?.());
  const left = () =>
    page.evaluate(() => {
      const { heardBy, lock } = window.device ?? {};
      return [...(heardBy?.() ?? []), ...(lock?.state().offersToPay === false ? ['wallet'] : [])];
    });
  await expect.poll(left, 'What the closed app still listens to').toEqual([]);
}

/**
 * Opens each test with an empty page and its own world in the sandbox. Start the app with
 * `page.goto(app)`. The test fails if the app throws an error, leaves listeners or shows a blocked
 * screen.
 */
export const test = base.extend<AppOptions & { app: string; sandbox: Sandbox }>({
  brand: ['tovema', { option: true }],
  // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the names that a fixture takes.
  baseURL: async ({}, use) => use(process.env.APP_ADDRESS),
  app: async ({ brand }, use) => use(`/${brand}`),

  context: async ({ context, baseURL, brand }, use, testInfo) => {
    const { APP_BRANDS } = process.env;
    testInfo.skip(Boolean(APP_BRANDS && !APP_BRANDS.includes(brand)), `${brand} is not served`);
    const value = `${testInfo.testId}-${testInfo.retry}`;
    await context.addCookies([{ name: 'sandbox-world', value, url: baseURL }]);
    // Removes the data of an earlier run of this test.
    await context.request.post('/sandbox/reset');
    await use(context);
  },

  page: async ({ page, sandbox }, use, testInfo) => {
    const errors: Error[] = [];
    const told: string[] = [];
    page.on('pageerror', error => errors.push(error));
    page.on('console', message => {
      const { url } = message.location();
      // Browsers request an icon that the sandbox's pages don't have.
      if (message.type() !== 'error' || url.endsWith('/favicon.ico')) return;
      told.push(`${message.text()} ${url}`);
    });
    await page.addInitScript(watchForBlockedScreen);
    await use(page);
    const hasFailed = errors.length > 0 || testInfo.status !== testInfo.expectedStatus;
    if (hasFailed)
      throw await createFailureReport(page, sandbox.log(), [...errors.map(String), ...told]);
    if (!page.isClosed()) await closeApp(page);
  },

  sandbox: async ({ context }, use) => {
    const send = async (path: string, data = {}) => {
      const answer = await context.request.post(`/sandbox/${path}`, { data });
      expect(answer.ok(), await answer.text()).toBe(true);
    };
    const log = async (since = 0): Promise<LogEntry[]> =>
      (await context.request.get(`/sandbox/log?since=${since}`)).json();
    await use({
      next: answer => send('next', answer),
      state: change => send('state', change),
      reset: () => send('reset'),
      log,
    });
    expect((await log()).filter(({ error }) => error?.startsWith(CLIENT_BUG))).toEqual([]);
  },
});
