import type { Page } from '@playwright/test';
import { store } from './deviceStorage.ts';
import { createGuestActions } from './guestActions.ts';
import { expect } from './sandbox.ts';

/** The sheet in which a guest signs in, and what it turns into. */
export const loginSheetOf = (page: Page) => ({
  ...createGuestActions(page),
  email: page.getByTestId('email'),
  password: page.getByTestId('password'),
  remember: page.getByTestId('remember-me'),
  button: page.getByTestId('login-button'),
  retry: page.getByTestId('login-error-button'),
  /** What happens while the guest waits. */
  step: page.getByTestId('login-datafetching-text'),
  welcome: page.getByTestId('login-complete-text'),

  /** Each step shows for a moment only: what it said, and whether the sheet could be closed at its end. */
  async followSteps() {
    await page.evaluate(() => {
      const shown: { words: string; closeable: boolean }[] = [];
      Object.assign(window, { shownSteps: shown });
      const find = (id: string) => document.querySelector(`[role=dialog] [data-testid="${id}"]`);
      new MutationObserver(() => {
        const words = find('login-datafetching-text')?.textContent;
        if (!words) return;
        if (words === shown.at(-1)?.words) shown.pop();
        shown.push({ words, closeable: find('close') !== null });
      }).observe(document.body, { childList: true, subtree: true, characterData: true });
    });
    return () =>
      page.evaluate(
        () =>
          (window as unknown as { shownSteps: { words: string; closeable: boolean }[] }).shownSteps,
      );
  },

  /** The identity provider's page comes a moment after the form. */
  waitForPage: () =>
    page.waitForFunction(() =>
      [...document.querySelectorAll('iframe')].some(
        ({ contentDocument }) =>
          contentDocument?.readyState === 'complete' && contentDocument.URL !== 'about:blank',
      ),
    ),

  /** Opens the app of a guest who knows it, but is not signed in. */
  async openApp(brand: string, stored: Record<string, string> = {}) {
    await store(page, brand, { launchedBefore: 'true', onboarded: 'true', ...stored });
    await page.goto(`/${brand}`);
    await this.open();
  },
  async open() {
    await this.openTab('profile');
    await page.getByTestId('profile-scroll').getByTestId('login').click();
    // A page that fails at once may be faster than the sheet.
    await expect(this.email.or(this.retry).first()).toBeVisible();
  },
});
