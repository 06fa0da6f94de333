import type { Page } from '@playwright/test';
import { getToken, storeGuest } from './deviceStorage.ts';
import { createGuestActions, guests, waitUntilTappable } from './guestActions.ts';
import { expect, test } from './sandbox.ts';

/**
 * Taps at the position of a balloon. Playwright can't click the balloon itself, because the element
 * that contains all balloons handles the taps.
 */
async function pop(page: Page, index: number) {
  await waitUntilTappable(page);
  const box = await page.getByTestId('balloon').nth(index).boundingBox();
  if (box) await page.mouse.click(box.x + 40, box.y + 50);
}

test('a guest pops the balloons and blows out the candles on the birthday', {
  tag: '@orlimont',
}, async ({ page, brand, sandbox }) => {
  await page.addInitScript(() => {
    const sounds: string[] = [];
    Object.assign(window, { sounds });
    HTMLMediaElement.prototype.play = async function () {
      sounds.push(/(\w+)[^/]*$/.exec(this.src)?.[1] ?? '');
    };
  });
  const sounds = () => page.evaluate(() => (window as unknown as { sounds: string[] }).sounds);
  const [name, guest] = brand === 'tovema' ? ['Mila', guests.mila] : ['Nils', guests.nils];
  await storeGuest(page, brand, await getToken(page, guest));
  await page.goto(`/${brand}`);

  const banner = page.getByTestId('birthday-banner');
  await expect(banner).toContainText(name);
  // The text of the banner must end before the banner's image begins.
  const words = await banner.getByText('There’s a surprise').boundingBox();
  const ball = await banner.locator('img[src*="particle-circle"]').boundingBox();
  expect(ball?.x).toBeGreaterThan(Number(words?.x) + Number(words?.width));
  // Double-clicks the banner. The second click lands on the popup that the first one has opened,
  // and must not close it.
  await banner.dblclick();
  const popup = page.getByRole('dialog');
  await expect(popup).toContainText('Turn on your sound');
  await page.getByTestId('popup-backdrop').click({ position: { x: 5, y: 5 } });
  // Starts to wait for the text "Pop all the balloons!" before the party begins, because the text
  // is visible only for a moment.
  const invitation = page.waitForFunction(() =>
    [...document.querySelectorAll('[data-testid=balloons] div')].some(
      element =>
        element.textContent === 'Pop all the balloons!' &&
        element.checkVisibility({ opacityProperty: true }),
    ),
  );
  await popup.getByRole('button', { name: 'Start the party' }).click();
  await invitation;
  await expect(page.getByTestId('balloon')).toHaveCount(16);
  for (let i = 0; i < 15; i++) await pop(page, i);
  await expect.poll(async () => (await sounds()).length).toBe(15);
  await pop(page, 15);
  await expect(page.getByTestId('balloons')).toBeHidden();
  await expect.poll(sounds).toContain('congrats_en');

  await expect(page.getByRole('heading', { name: 'Happy birthday!' })).toBeVisible();
  await page.evaluate(() => window.device.set({ permissions: { microphone: 'granted' } }));
  await page.getByRole('button', { name: 'Blow out the candles' }).click();
  // Waits until the app uses the microphone, because `device.blow` exists only then.
  await page.waitForFunction(() => 'blow' in window.device);
  await page.evaluate(() => window.device.blow(10_000));
  await page.getByRole('button', { name: 'Hang up the streamers' }).click();
  await expect(banner).toContainText('Celebrate again');

  const steps = (await sandbox.log()).filter(({ name }) => name === 'birthday_current_step');
  expect(steps.map(({ params }) => params?.screen_name)).toEqual([
    'SoundPopup',
    'Balloons',
    'BirthdayCelebration',
    'BirthdayCake',
  ]);

  // The birthday garlands must stay on the screen until midnight, even after a restart.
  await page.reload();
  await expect(banner).toContainText('Celebrate again');
  await expect(page.getByTestId('bunting')).toHaveCount(2);
  await page.clock.setFixedTime(Date.now() + 24 * 3600_000);
  await createGuestActions(page).comeBack();
  await expect(page.getByTestId('bunting')).toHaveCount(0);
  await expect(banner).toBeHidden();
});
