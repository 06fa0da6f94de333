import { expect, type Locator, type Page } from '@playwright/test';
import type { Sandbox } from './sandbox.ts';

/** The sandbox's guests that the walks speak of. */
export const guests = {
  anna: { email: 'anna@example.org', password: 'Pa"ss\\w0rd1' },
  bob: { email: 'bob@example.org', password: 'welcome-Bob1' },
  carla: { email: 'carla@example.org', password: 'welcome-Carla1' },
  dirk: { email: 'dirk@example.org', password: 'welcome-Dirk1' },
  eva: { email: 'eva@example.org', password: 'welcome-Eva1' },
  finn: { email: 'finn@example.org', password: 'welcome-Finn1' },
  hugo: { email: 'hugo@example.org', password: 'welcome-Hugo1' },
  ida: { email: 'ida@example.org', password: 'welcome-Ida1' },
  jonas: { email: 'jonas@example.org', password: 'welcome-Jonas1' },
  karin: { email: 'karin@example.org', password: 'welcome-Karin1' },
  lars: { email: 'lars@example.org', password: 'welcome-Lars1' },
  emma: { email: 'emma@example.org', password: 'welcome-Emma1' },
  mila: { email: 'mila@example.org', password: 'welcome-Mila1' },
  nils: { email: 'nils@example.org', password: 'welcome-Nils1' },
};

declare global {
  interface Window {
    /** The app's screens, by the names of their routes. */
    screens: { navigate(name: string, params: object): void };
  }
}

/**
 * For screens to which no other leads: takes the routes that React Navigation offers to its tools. To be called
 * before the app starts.
 */
export async function exposeNavigation(page: Page) {
  await page.addInitScript(() => {
    const tools = { set: (screens: Window['screens']) => Object.assign(window, { screens }) };
    Object.defineProperty(window, 'REACT_NAVIGATION_DEVTOOLS', { get: () => tools, set() {} });
  });
  return async (route: string, params: object) => {
    await expect(page.getByTestId('profile-tab')).toBeAttached();
    await page.evaluate(([name, values]) => window.screens.navigate(name, values), [
      route,
      params,
    ] as const);
  };
}

type Guest = (typeof guests)[keyof typeof guests];
type Tab = 'start' | 'park' | 'key' | 'bookings' | 'profile';

/** What a guest does with the app, in the app's own steps. */
export const createGuestActions = (page: Page) => ({
  /** From the first start to the tabs, without signing in. */
  async leaveOnboarding() {
    await page.getByText('Skip', { exact: true }).click();
    await expect(page.getByTestId('login')).toBeVisible();
    await page.getByTestId('next-slide-button').click();
    await expect(page.getByTestId('location')).toBeVisible();
    await page.getByTestId('next-slide-button').click();
    await page.getByTestId('close-onboarding').click();
  },

  /** The same, but the guest takes the offer to sign in. What that is good for leads on by itself. */
  async signInAtFirstStart(guest: Guest) {
    await page.getByText('Skip', { exact: true }).click();
    await page.getByTestId('login').click();
    await this.fillIn(guest);
    await expect(page.getByTestId('login-complete')).toBeVisible({ timeout: 30_000 });
    await expect(page.getByTestId('location')).toBeVisible();
    await page.getByTestId('next-slide-button').click();
    await page.getByTestId('close-onboarding').click();
  },

  /** From another app, or from the locked phone. */
  comeBack: () =>
    page.evaluate(() => {
      window.device.leave();
      window.device.comeBack();
    }),

  openTab: (tab: Tab) => page.getByTestId(`${tab}-tab`).click(),

  /** What guests only see in particular situations, in the debug menu. */
  async openHiddenPages() {
    await this.openTab('profile');
    const version = page.getByTestId('version-number').getByText(/^v\./);
    const menu = page.getByTestId('debug-menu');
    // A press is lost when the list moves under it while the page still fills.
    while (!(await menu.isVisible())) await version.click();
    await menu.click();
    await page.getByTestId('debug-hidden').click();
  },

  /** In the sign-in sheet, which is open. */
  async fillIn({ email, password }: Guest) {
    await page.getByTestId('email').fill(email);
    await page.getByTestId('password').fill(password);
    await page.getByTestId('login-button').click();
  },

  /** That a guest gets with the first booking. */
  async leaveWelcome() {
    await page.getByTestId('next-page').click();
    await page.getByTestId('close-new-booking').click();
    // It shows the booking's card, as the list behind it does.
    await expect(page.getByTestId('close-new-booking')).toBeHidden();
  },

  /** Through the Bookings tab, until the welcome. */
  async signIn(guest: Guest) {
    await this.openTab('bookings');
    // By its role: the other tabs lie behind this one, out of reach but not out of the page.
    await page.getByRole('button', { name: 'Log in', exact: true }).click();
    await this.fillIn(guest);
    // The steps are paced.
    await expect(page.getByTestId('login-complete')).toBeVisible({ timeout: 30_000 });
    await page.getByTestId('close').click();
  },
});

/** What has just come takes no touches for a moment. A click waits for that by itself, a finger does not. */
export const waitUntilTappable = (page: Page) =>
  expect(page.getByTestId('second-tap')).toHaveCount(0);

/** Where a button leads outside the app: a browser can neither call nor write to anybody. */
export async function getOpenedUrl(page: Page, button: Locator) {
  const opening = await page.evaluateHandle(() => ({
    address: new Promise<string>(resolve => {
      window.open = address => {
        resolve(String(address));
        return null;
      };
    }),
  }));
  await button.click();
  return opening.evaluate(({ address }) => address);
}

/** A finger's quick stroke, from a point by so many points aside and down. */
export async function swipeBy(page: Page, from: { x: number; y: number }, by: [number, number]) {
  await waitUntilTappable(page);
  const session = await page.context().newCDPSession(page);
  const moves = 6;
  const start = Date.now() / 1000;
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', move: number) => {
    const x = from.x + (by[0] * move) / moves;
    const y = from.y + (by[1] * move) / moves;
    const touchPoints = type === 'touchEnd' ? [] : [{ x, y }];
    // A hand is as quick on a busy machine.
    const timestamp = start + move / 60;
    return session.send('Input.dispatchTouchEvent', { type, touchPoints, timestamp });
  };
  await send('touchStart', 0);
  for (let move = 1; move <= moves; move++) await send('touchMove', move);
  await send('touchEnd', moves);
  await session.detach();
}

/** Quickly, at a point of an element in parts of its width. */
export async function tapTwice(page: Page, element: Locator, part: number) {
  await element.click({ trial: true });
  const box = await element.boundingBox();
  if (!box) throw new Error('It has no place');
  const [x, y] = [box.x + part * box.width, box.y + box.height / 2] as const;
  for (let tap = 1; tap <= 2; tap++) await page.touchscreen.tap(x, y);
}

/** Stops the page's clock over a button and taps there: the guest is quick, however slow the computer. */
export async function prepareInstantTap(page: Page, button: Locator) {
  await button.click({ trial: true });
  const { x, y } = (await button.boundingBox()) ?? { x: 0, y: 0 };
  await page.clock.pauseAt(Date.now() + 60_000);
  return () => page.touchscreen.tap(x + 150, y + 20);
}

/** Finn leaves tomorrow: in the evening there would be nothing left for him to book. */
export const letFinnStay = (sandbox: Sandbox) =>
  sandbox.state({
    bookings: { '41250021': { departureDate: Math.floor(Date.now() / 1000) + 3 * 24 * 3600 } },
  });
