import { test as base, expect } from '@playwright/test';
import type { NextAnswer } from '../sandbox/worlds.ts';

export { expect };

declare global {
  interface Window {
    /** The simulated phone. */
    device: {
      set(conditions: Record<string, unknown>): void;
      openLink(url: string, kind?: 'app' | 'dynamic' | 'attribution'): boolean;
      back(): void;
      shake(): void;
      /** Into the microphone. */
      blow(milliseconds?: number): void;
      /** What the door does with the phone that is held to it. */
      lock: {
        hold(): void;
        refuse(): void;
        wrongKey(): void;
        state(): { trying: boolean; listening: boolean };
      };
      /** What the app has put into its calendar. */
      calendar(): unknown[];
      leave(): void;
      comeBack(): void;
    };
  }
}

export interface AppOptions {
  brand: 'tovema' | 'orlimont';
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
 * A test of the app as a guest uses it. `page` starts empty: open the app with
 * `page.goto(app)`. The test has the sandbox for itself, and fails when the app throws.
 */
export const test = base.extend<AppOptions & { app: string; sandbox: Sandbox }>({
  brand: ['tovema', { option: true }],
  // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the names that a fixture takes.
  baseURL: async ({}, use) => use(process.env.APP_ADDRESS),
  app: async ({ brand }, use) => use(`/${brand}`),

  context: async ({ context, baseURL }, use, { testId, retry }) => {
    const value = `${testId}-${retry}`;
    await context.addCookies([{ name: 'sandbox-world', value, url: baseURL }]);
    await use(context);
  },

  page: async ({ page }, use) => {
    const errors: Error[] = [];
    page.on('pageerror', error => errors.push(error));
    await use(page);
    expect(errors).toEqual([]);
  },

  sandbox: async ({ context }, use) => {
    const send = async (path: string, data = {}) => {
      const answer = await context.request.post(`/sandbox/${path}`, { data });
      expect(answer.ok(), await answer.text()).toBe(true);
    };
    await use({
      next: answer => send('next', answer),
      state: change => send('state', change),
      reset: () => send('reset'),
      log: async (since = 0) => (await context.request.get(`/sandbox/log?since=${since}`)).json(),
    });
  },
});
