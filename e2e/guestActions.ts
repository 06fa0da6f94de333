import { expect, type Locator, type Page } from '@playwright/test';
import type { Sandbox } from './sandbox.ts';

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
    /** Object of React Navigation that can open every screen. `exposeNavigation` provides it. */
    screens: { navigate(name: string, params: object): void };
  }
}

/**
 * Returns a function that opens a screen by its route name, even if no other screen links to it.
 * Call `exposeNavigation` before the app starts, because React Navigation passes its navigation
 * object to developer tools only at the start.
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

export const createGuestActions = (page: Page) => ({
  /**
   * Completes the introduction at the first start without signing in. Afterwards, the app shows the
   * tabs.
   */
  async leaveOnboarding() {
    await page.getByText('Skip', { exact: true }).click();
    await expect(page.getByTestId('login')).toBeVisible();
    await page.getByTestId('next-slide-button').click();
    await expect(page.getByTestId('location')).toBeVisible();
    await page.getByTestId('next-slide-button').click();
    await page.getByTestId('close-onboarding').click();
  },

  /** Signs in during the introduction at the first start. Afterwards, the app shows the tabs. */
  async signInAtFirstStart(guest: Guest) {
    await page.getByText('Skip', { exact: true }).click();
    await page.getByTestId('login').click();
    await this.fillIn(guest);
    await expect(page.getByTestId('login-complete')).toBeVisible({ timeout: 30_000 });
    await expect(page.getByTestId('location')).toBeVisible();
    await page.getByTestId('next-slide-button').click();
    await page.getByTestId('close-onboarding').click();
  },

  comeBack: () =>
    page.evaluate(() => {
      window.device.leave();
      window.device.comeBack();
    }),

  openTab: (tab: Tab) => page.getByTestId(`${tab}-tab`).click(),

  /** Opens the debug menu at its list of screens that are rarely shown. */
  async openHiddenPages() {
    await this.openTab('profile');
    const version = page.getByTestId('version-number').getByText(/^v\./);
    const menu = page.getByTestId('debug-menu');
    // Taps the version number until the debug menu appears. Some taps miss it, because the list
    // moves while it loads.
    while (!(await menu.isVisible())) await version.click();
    await menu.click();
    await page.getByTestId('debug-hidden').click();
  },

  /** Fills in and submits the open sign-in form. */
  async fillIn({ email, password }: Guest) {
    await page.getByTestId('email').fill(email);
    await page.getByTestId('password').fill(password);
    await page.getByTestId('login-button').click();
  },

  /** Closes the welcome screen, which the app shows for a new booking. */
  async leaveWelcome() {
    await page.getByTestId('next-page').click();
    await page.getByTestId('close-new-booking').click();
    // Waits until the welcome screen is closed, because it shows the same booking card as the list
    // behind it.
    await expect(page.getByTestId('close-new-booking')).toBeHidden();
  },

  /**
   * Signs in from the Bookings tab. Afterwards, the app shows the welcome screen for the guest's
   * booking.
   */
  async signIn(guest: Guest) {
    await this.openTab('bookings');
    // Finds the button by its role, because this excludes the buttons with the same text on hidden
    // tabs.
    await page.getByRole('button', { name: 'Log in', exact: true }).click();
    await this.fillIn(guest);
    // Waits up to 30 seconds, because the app shows each step of the sign-in for a moment.
    await expect(page.getByTestId('login-complete')).toBeVisible({ timeout: 30_000 });
    await page.getByTestId('close').click();
  },
});

/**
 * Waits until a new screen accepts taps, because it ignores them for a moment after opening.
 * Playwright's `click` waits for this automatically, but `touchscreen.tap` doesn't.
 */
export const waitUntilTappable = (page: Page) =>
  expect(page.getByTestId('second-tap')).toHaveCount(0);

/**
 * Clicks a button, and returns the URL that it would open. The URL isn't really opened, because a
 * browser can't open phone numbers and email addresses.
 */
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

/**
 * Swipes quickly, starting at the point `from`. `by` contains the distances to the right and down,
 * in points.
 */
export async function swipeBy(page: Page, from: { x: number; y: number }, by: [number, number]) {
  await waitUntilTappable(page);
  const session = await page.context().newCDPSession(page);
  const moves = 6;
  const start = Date.now() / 1000;
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', move: number) => {
    const x = from.x + (by[0] * move) / moves;
    const y = from.y + (by[1] * move) / moves;
    const touchPoints = type === 'touchEnd' ? [] : [{ x, y }];
    // Sets the time of each touch, so that the swipe has the same speed on a busy computer.
    const timestamp = start + move / 60;
    return session.send('Input.dispatchTouchEvent', { type, touchPoints, timestamp });
  };
  await send('touchStart', 0);
  for (let move = 1; move <= moves; move++) await send('touchMove', move);
  await send('touchEnd', moves);
  await session.detach();
}

/**
 * Double-taps an element. `part` is the horizontal position of the taps, from 0 (left) to 1
 * (right).
 */
export async function tapTwice(page: Page, element: Locator, part: number) {
  await element.click({ trial: true });
  const box = await element.boundingBox();
  if (!box) throw new Error('The element to tap is not visible');
  const [x, y] = [box.x + part * box.width, box.y + box.height / 2] as const;
  for (let tap = 1; tap <= 2; tap++) await page.touchscreen.tap(x, y);
}

/**
 * Stops the app's clock, and returns a function that taps the button. The test then advances the
 * clock itself, so that it controls the time between two taps.
 */
export async function prepareInstantTap(page: Page, button: Locator) {
  await button.click({ trial: true });
  const { x, y } = (await button.boundingBox()) ?? { x: 0, y: 0 };
  await page.clock.pauseAt(Date.now() + 60_000);
  return () => page.touchscreen.tap(x + 150, y + 20);
}

/**
 * Moves Finn's departure from tomorrow to three days from now, because guests can't reserve
 * anything on their last evening.
 */
export const letFinnStay = (sandbox: Sandbox) =>
  sandbox.state({
    bookings: { '41250021': { departureDate: Math.floor(Date.now() / 1000) + 3 * 24 * 3600 } },
  });
