import { getToken, store, storeGuest } from './deviceStorage.ts';
import { createGuestActions, guests } from './guestActions.ts';
import { expect, test } from './sandbox.ts';

test('hearts fall when the app starts on Valentine’s Day and when the phone is shaken', async ({
  page,
  app,
  brand,
  sandbox,
}) => {
  await store(page, brand, { launchedBefore: 'true', onboarded: 'true' });
  await sandbox.state({ festivities: { valentine: true } });
  await page.goto(app);
  const hearts = page.getByTestId('valentine-rain').locator('svg');
  await expect(hearts).not.toHaveCount(0);
  // Opens another tab while the hearts fall over the screen, because they must not block taps.
  await createGuestActions(page).openTab('park');
  await expect(hearts).toHaveCount(0, { timeout: 60_000 });

  await page.evaluate(() => window.device.shake());
  await expect(hearts).not.toHaveCount(0);
  const shakes = (await sandbox.log()).filter(({ name }) => name === 'festivity_interaction');
  expect(shakes.map(({ params }) => params?.festivity_name)).toEqual(['valentine']);
});

test('the egg hunt ends with six eggs and restarts when the phone is shaken', {
  tag: ['@orlimont', '@tablet'],
}, async ({ page, app, brand, sandbox }) => {
  const [who, park] = brand === 'orlimont' ? [guests.finn, 'ORX'] : [guests.anna, 'PKA'];
  await storeGuest(page, brand, await getToken(page, who));
  await sandbox.state({ parks: { [park]: { festivities: { easter: true } } } });
  // Makes all random numbers smaller than 0.25. The app then shows an egg in each possible place,
  // instead of leaving some out.
  await page.addInitScript(() => {
    const random = Math.random;
    Math.random = () => random() / 4;
    // Collects the texts that appear when the guest finds an egg. They disappear after two seconds,
    // and a test on a busy computer could miss them.
    const said = new Set();
    new MutationObserver(() => {
      for (const { textContent } of document.querySelectorAll('[aria-live=polite]')) {
        said.add(textContent);
      }
    }).observe(document, { childList: true, characterData: true, subtree: true });
    Object.assign(window, { said });
  });
  await page.goto(app);

  const eggs = page.locator('[data-testid=egg]:not([inert] *)');
  const said = () =>
    page.evaluate(() => [...(window as unknown as { said: Set<string> }).said].join());
  const found = async () =>
    (await sandbox.log()).filter(({ name }) => name === 'festivity_interaction').length;
  const words = ['first egg', 'that’s two', 'Three', 'Four', 'Five', 'Six'];
  for (const [index, word] of words.entries()) {
    if (index % 2 === 0) {
      await createGuestActions(page).openTab(
        (['start', 'park', 'profile'] as const)[index / 2] ?? 'start',
      );
    }
    // Repeats the tap until the app has reported the egg as found. A tap can miss, because an egg
    // can disappear when its screen re-renders.
    await expect(async () => {
      if ((await found()) <= index) await eggs.first().click({ timeout: 5000 });
      await expect.poll(found, { timeout: 10_000 }).toBeGreaterThan(index);
    }).toPass({ timeout: 60_000 });
    await expect(page.getByText(word)).toBeHidden();
  }
  // Doesn't expect the text for the first egg, because the module that shows it may load too late.
  for (const word of words.slice(1)) await expect.poll(said).toContain(word);
  await expect(page.getByRole('heading', { name: 'Happy Easter' })).toBeVisible();
  // The phone's back button must close the screen "Happy Easter".
  await page.evaluate(() => window.device.back());
  await expect(page.getByTestId('profile-tab')).toBeVisible();
  await expect(page.getByTestId('egg')).toHaveCount(0);

  await page.evaluate(() => window.device.shake());
  await page.getByRole('button', { name: 'Hunt again' }).click();
  await expect(eggs.first()).toBeVisible();
  const counts = (await sandbox.log())
    .filter(({ name }) => name === 'festivity_interaction')
    .map(({ params }) => params?.egg_count);
  expect(counts).toEqual([1, 2, 3, 4, 5, 6, 0]);

  // Switching off the festive decorations must remove the eggs. Switching them on must show the
  // eggs again.
  await page.getByTestId('appearance-selector').click();
  const wanted = page.getByRole('dialog').getByRole('checkbox');
  await wanted.click();
  await expect(page.getByTestId('egg')).toHaveCount(0);
  await wanted.click();
  await expect(page.getByTestId('egg')).not.toHaveCount(0);
});

test('the app returns to the guest’s own appearance after Christmas', async ({
  page,
  app,
  brand,
  sandbox,
}) => {
  // The guest has selected light mode, although the phone uses dark mode. After Christmas, the app
  // must return to light mode.
  await page.emulateMedia({ colorScheme: 'dark' });
  await store(page, brand, { launchedBefore: 'true', onboarded: 'true', appearance_mode: 'light' });
  const label = page.getByTestId('park-tab').getByText('Park');
  const color = () => label.evaluate(element => getComputedStyle(element).color);
  await page.goto(app);
  const before = await color();
  await sandbox.state({ festivities: { christmas: true } });
  await page.reload();
  await expect.poll(color).not.toBe(before);
  await sandbox.state({ festivities: { christmas: false } });
  await page.reload();
  await expect.poll(color).toBe(before);
});
