import type { Page } from '@playwright/test';
import { store } from './deviceStorage.ts';
import { createGuestActions } from './guestActions.ts';
import { expect } from './sandbox.ts';

export const loginSheetOf = (page: Page) => ({
  ...createGuestActions(page),
  email: page.getByTestId('email'),
  password: page.getByTestId('password'),
  remember: page.getByTestId('remember-me'),
  button: page.getByTestId('login-button'),
  retry: page.getByTestId('login-error-button'),
  /** Text that describes the current step of the sign-in. */
  step: page.getByTestId('login-datafetching-text'),
  welcome: page.getByTestId('login-complete-text'),

  /**
   * Records the text of each step of the sign-in, and whether the guest could close the bottom
   * sheet during this step. Each step is visible only for a moment.
   */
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

  /**
   * Waits for the hidden page of the identity provider, which loads after the sign-in form has
   * appeared.
   */
  waitForPage: () =>
    page.waitForFunction(() =>
      [...document.querySelectorAll('iframe')].some(
        ({ contentDocument }) =>
          contentDocument?.readyState === 'complete' && contentDocument.URL !== 'about:blank',
      ),
    ),

  /** Starts the app without the introduction, and opens the sign-in form. */
  async openApp(brand: string, stored: Record<string, string> = {}) {
    await store(page, brand, { launchedBefore: 'true', onboarded: 'true', ...stored });
    await page.goto(`/${brand}`);
    await this.open();
  },
  async open() {
    await this.openTab('profile');
    await page.getByTestId('profile-scroll').getByTestId('login').click();
    // If the identity provider's page fails immediately, an error with a retry button appears
    // instead of the form.
    await expect(this.email.or(this.retry).first()).toBeVisible();
  },
});
