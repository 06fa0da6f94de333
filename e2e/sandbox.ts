import { test as base, expect, type Page } from '@playwright/test';
import { CLIENT_BUG } from '../sandbox/graphql.ts';
import type { NextAnswer } from '../sandbox/worlds.ts';
import { createFailureReport } from './failureReport.ts';

export { expect };

declare global {
  interface Window {
    /** Functions that control the simulated phone. */
    device: {
      set(conditions: Record<string, unknown>): void;
      openLink(url: string, kind?: 'app' | 'dynamic' | 'attribution'): boolean;
      back(): void;
      shake(): void;
      /** Opens the phone's keyboard with this height, in points. Zero closes the keyboard. */
      keyboard(points: number): void;
      /**
       * Simulates that the guest blows into the microphone. Exists only while the app uses the
       * microphone.
       */
      blow(milliseconds?: number): void;
      /**
       * Simulates that the guest holds the phone to a lock: `hold` opens the door, `refuse` and
       * `wrongKey` reject the digital key. `state` returns what the phone is doing.
       */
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
      /**
       * Unmounts the app, while `leave` only moves the app to the background. This function exists
       * only after the app has started.
       */
      close?(): void;
      /** Returns the names of the simulated phone's events that the app still listens to. */
      heardBy(): string[];
    };
  }
}

export interface AppOptions {
  brand: 'tovema' | 'orlimont';
}

/**
 * Drops the first response to an operation. If `arrives` is false, the request doesn't reach the
 * service either.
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
  /** Sets how the sandbox responds to the next requests for an operation. */
  next(answer: Omit<NextAnswer, 'times'> & { times?: number }): Promise<void>;
  /** Changes the sandbox's sample data for this test. */
  state(change: Record<string, unknown>): Promise<void>;
  reset(): Promise<void>;
  log(since?: number): Promise<LogEntry[]>;
}

/**
 * Runs in the browser. Throws an error if the top screen ignores taps for too long. A test that
 * only reads the screen wouldn't notice this.
 */
function watchForBlockedScreen() {
  const CHECK_INTERVAL_MS = 250;
  /**
   * Longest time for which a new screen may ignore taps, in milliseconds. A busy computer needs two
   * seconds to open a screen.
   */
  const BLOCKED_TIMEOUT_MS = 4000;
  /**
   * Heights at which `isBlocked` looks for the frontmost element, as fractions of the window's
   * height.
   */
  const heights = [0.3, 0.5, 0.7];
  let since = 0;

  const isBlocked = () => {
    // Removes the attribute `inert` for a moment, because `elementFromPoint` ignores inert
    // elements. The browser doesn't render in between.
    const covered = document.querySelectorAll('[inert]');
    for (const element of covered) element.removeAttribute('inert');
    const top = heights.map(height =>
      document.elementFromPoint(innerWidth / 2, innerHeight * height),
    );
    for (const element of covered) element.setAttribute('inert', '');
    return top.some(element => element?.closest('[inert]'));
  };
  // Keeps the browser's real clock, because a test can replace it with a simulated one.
  const now = performance.now.bind(performance);
  setInterval(() => {
    if (!isBlocked()) since = 0;
    else if (!since) since = now();
    else if (now() - since > BLOCKED_TIMEOUT_MS) {
      since = Number.POSITIVE_INFINITY;
      throw new Error('The top screen has been visible for seconds, but doesn’t accept taps');
    }
  }, CHECK_INTERVAL_MS);
}

/**
 * Closes the app with all its screens, and expects that it has stopped listening to the phone. Each
 * screen must stop its listeners when it closes.
 */
async function closeApp(page: Page) {
  await page.evaluate(() => window.device?.close?.());
  const left = () =>
    page.evaluate(() => {
      const { heardBy, lock } = window.device ?? {};
      return [...(heardBy?.() ?? []), ...(lock?.state().offersToPay === false ? ['wallet'] : [])];
    });
  await expect.poll(left, 'Events that the closed app still listens to').toEqual([]);
}

/**
 * Playwright's `test` with additional fixtures. Each test gets an empty page and its own copy of
 * the sandbox's data, and starts the app with `page.goto(app)`. It also fails if the app throws an
 * error, leaves listeners running or shows a screen that ignores taps for too long.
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
    // Resets the sandbox's data for this test, because an earlier run may have changed it.
    await context.request.post('/sandbox/reset');
    await use(context);
  },

  page: async ({ page, sandbox }, use, testInfo) => {
    const errors: Error[] = [];
    const told: string[] = [];
    page.on('pageerror', error => errors.push(error));
    page.on('console', message => {
      const { url } = message.location();
      // Ignores the missing favicon, which browsers request for each website.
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
