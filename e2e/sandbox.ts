import { test as base, expect, type Page } from '@playwright/test';
import { CLIENT_BUG } from '../sandbox/graphql.ts';
import type { NextAnswer } from '../sandbox/worlds.ts';
import { createFailureReport } from './failureReport.ts';

export { expect };

declare global {
  interface Window {
    /** The simulated phone. */
    device: {
      set(conditions: Record<string, unknown>): void;
      openLink(url: string, kind?: 'app' | 'dynamic' | 'attribution'): boolean;
      back(): void;
      shake(): void;
      /** Opens the keyboard so many points high, or closes it with 0. */
      keyboard(points: number): void;
      /** Into the microphone. */
      blow(milliseconds?: number): void;
      /** What the door does with the phone that is held to it. */
      lock: {
        hold(): void;
        refuse(): void;
        wrongKey(): void;
        state(): { trying: boolean; listening: boolean; offersToPay: boolean };
      };
      /** What the app has put into its calendar. */
      calendar(): unknown[];
      leave(): void;
      comeBack(): void;
      /** Ends the app, as a guest does who swipes it away. */
      close?(): void;
      /** What somebody in the app still listens to. */
      heardBy(): string[];
    };
  }
}

export interface AppOptions {
  brand: 'tovema' | 'orlimont';
}

/** The first answer to an operation gets lost on its way: the service has carried it out, unless nothing arrived. */
export async function dropFirstResponse(page: Page, operation: string, arrives = true) {
  let isLost = false;
  await page.route(/graphql/, async route => {
    if (isLost || !route.request().postData()?.includes(`${operation}(`)) return route.fallback();
    isLost = true;
    if (arrives) await route.fetch();
    await route.abort();
  });
}

/** What reached the sandbox: a request to one of its services, or something that the app reported. */
export interface LogEntry {
  seq: number;
  at: string;
  service?: string;
  operation?: string;
  variables?: Record<string, unknown>;
  authorization?: string;
  status?: number;
  /** Why it was refused. */
  error?: string;
  event?: string;
  name?: string;
  params?: Record<string, unknown>;
}

export interface Sandbox {
  /** The next answers of an operation. */
  next(answer: Omit<NextAnswer, 'times'> & { times?: number }): Promise<void>;
  /** Changes guests, bookings, parks. */
  state(change: Record<string, unknown>): Promise<void>;
  reset(): Promise<void>;
  log(since?: number): Promise<LogEntry[]>;
}

/**
 * Runs in the page and throws once what lies on top has stayed out of reach for a while, as a tab does that is
 * taken for a covered one: a walk that only reads it would not notice.
 */
function watchForBlockedScreen() {
  const CHECK_INTERVAL_MS = 250;
  /** A busy machine takes two seconds to turn a page. */
  const BLOCKED_TIMEOUT_MS = 4000;
  /** In parts of the page's height, in its middle. */
  const heights = [0.3, 0.5, 0.7];
  let since = 0;

  const isBlocked = () => {
    // What is inert takes no part in the search. Nothing is drawn before it is so again.
    const covered = document.querySelectorAll('[inert]');
    for (const element of covered) element.removeAttribute('inert');
    const top = heights.map(height =>
      document.elementFromPoint(innerWidth / 2, innerHeight * height),
    );
    for (const element of covered) element.setAttribute('inert', '');
    return top.some(element => element?.closest('[inert]'));
  };
  // The page's own clock: a walk may stop the one that the app reads.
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

/** Ends the app: whatever its screens have begun has to be over, or it would go on behind the next ones. */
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
 * A test of the app as a guest uses it. `page` starts empty: open the app with `page.goto(app)`. The test has the
 * sandbox for itself, and fails when the app throws or shows what can't be reached.
 */
export const test = base.extend<AppOptions & { app: string; sandbox: Sandbox }>({
  brand: ['tovema', { option: true }],
  // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the names that a fixture takes.
  baseURL: async ({}, use) => use(process.env.APP_ADDRESS),
  app: async ({ brand }, use) => use(`/${brand}`),

  context: async ({ context, baseURL, brand }, use, walk) => {
    const { APP_BRANDS } = process.env;
    walk.skip(Boolean(APP_BRANDS && !APP_BRANDS.includes(brand)), `${brand} is not served`);
    const value = `${walk.testId}-${walk.retry}`;
    await context.addCookies([{ name: 'sandbox-world', value, url: baseURL }]);
    // A sandbox that runs on remembers the walk's last run.
    await context.request.post('/sandbox/reset');
    await use(context);
  },

  page: async ({ page, sandbox }, use, walk) => {
    const errors: Error[] = [];
    const told: string[] = [];
    page.on('pageerror', error => errors.push(error));
    page.on('console', message => {
      const { url } = message.location();
      // Browsers ask for an icon that the sandbox's own pages lack.
      if (message.type() !== 'error' || url.endsWith('/favicon.ico')) return;
      told.push(`${message.text()} ${url}`);
    });
    await page.addInitScript(watchForBlockedScreen);
    await use(page);
    const isRed = errors.length > 0 || walk.status !== walk.expectedStatus;
    if (isRed)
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
