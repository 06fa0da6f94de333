/*
 * Opens the component gallery and checks what is hard to see in ordinary screens: errors in any
 * listed theme, dragging bottom sheets, and long texts that scroll. The gallery test collects
 * console errors along the way and compares them at the end, so one run reports them together. The
 * drag tests use raw mouse events and measure the position of the sheet between them.
 */
import { waitUntilTappable } from './guestActions.ts';
import { expect, test } from './sandbox.ts';

const themes = ['TVK - Light', 'TVK - Dark', 'TVK - Dark Christmas', 'ORX - Light', 'ORX - Dark'];

test('every component renders in every theme', { tag: '@tablet' }, async ({ page, app }) => {
  test.slow();
  const errors: string[] = [];
  page.on('console', message => {
    // Ignores errors about missing files, because one sample shows an image that can't be loaded.
    const isSample = message.text().startsWith('Failed to load resource');
    if (message.type() === 'error' && !isSample) errors.push(`${page.url()}: ${message.text()}`);
  });

  /** Opens a page of the component gallery, and shows it in all themes. */
  const showInEveryTheme = async (address: string) => {
    await page.goto(address);
    for (const theme of themes) {
      // Changing the hash doesn't load the page again, so the running page has to switch its
      // theme.
      await page.evaluate(name => {
        location.hash = name;
      }, theme);
      await expect(page.getByRole('main')).toBeVisible();
    }
  };

  await page.goto(`${app}?gallery`);
  const families = page.getByRole('group', { name: 'Family' }).getByRole('button');
  await expect(families.first()).toBeVisible();
  // The names are read before the loop leaves this page. `allTextContents` doesn't wait, hence the
  // check for the first button above.
  for (const name of await families.allTextContents()) {
    await showInEveryTheme(`${app}?gallery=${name}`);
    const screens = page.locator('a[href*="sample="]');
    // Reads the addresses as text, because locators would search the next page after navigation. A
    // family with two samples gives three pages, so 15 views in five themes.
    for (const address of await screens.evaluateAll(links =>
      links.map(link => link.getAttribute('href') ?? ''),
    )) {
      await showInEveryTheme(address);
    }
  }
  expect(errors).toEqual([]);
});

test('a bottom sheet moves with the finger and closes when it is dragged far enough', async ({
  page,
  app,
}) => {
  await page.goto(`${app}?gallery=sheets`);
  const sheet = page.getByRole('dialog');
  const place = async () => (await sheet.boundingBox()) ?? { y: 0, height: 0 };
  /**
   * Drags the bottom sheet down by a part of its height. Returns how far it has moved, as a part of
   * its height.
   */
  const pull = async (part: number) => {
    const { y, height } = await place();
    await page.mouse.move(100, y + 30);
    await page.mouse.down();
    await page.mouse.move(100, y + 30 + part * height, { steps: 8 });
    // Measured before the mouse button is released, because the sheet can move again afterwards.
    const moved = ((await place()).y - y) / height;
    await page.mouse.up();
    return moved;
  };

  await page.getByRole('button', { name: 'Held open' }).click();
  await expect(page.getByTestId('close')).toBeHidden();
  await expect(sheet).toBeVisible();
  await waitUntilTappable(page);
  // The sheet resists: a pull over half its height moves it by about 7%. With one digit of
  // precision, values between 0.02 and 0.12 pass.
  expect(await pull(0.5)).toBeCloseTo(0.07, 1);
  await expect(page.getByTestId('close')).toBeVisible();

  expect(await pull(0.15)).toBeGreaterThan(0);
  // Waits until the sheet has returned to its place, so that the next pull starts from rest.
  await expect.poll(async () => (await place()).y + (await place()).height).toBe(844);
  await pull(0.4);
  await expect(sheet).toBeHidden();
});

test('a text that is too long for its line scrolls to its end by itself, even with reduced motion', async ({
  page,
  app,
}) => {
  await page.goto(`${app}?gallery=text`);
  await expect(page.getByRole('main')).toBeVisible();
  // Without `exact`, the short text would also match the long one, which starts with the same
  // words.
  const leftOf = async (text: string) =>
    (await page.getByText(text, { exact: true }).boundingBox())?.x ?? 0;
  /**
   * Returns how far the long text has scrolled to the left, in points. The distance is measured
   * from the short text, which doesn't move.
   */
  const moved = async () =>
    (await leftOf('Swimming pool')) - (await leftOf('Swimming pool with a slide of forty metres'));
  await expect.poll(moved).toBeGreaterThan(20);
  await expect.poll(moved).toBe(0);
});

test.describe('when the phone allows animations', () => {
  test.use({ contextOptions: { reducedMotion: 'no-preference' } });

  test('grabbing a closing bottom sheet doesn’t leave the backdrop behind', async ({
    page,
    app,
  }) => {
    await page.goto(`${app}?gallery=sheets`);
    const sheet = page.getByRole('dialog');
    await page.getByRole('button', { name: 'As high as its content' }).click();
    const place = async () => (await sheet.boundingBox()) ?? { y: 0, height: 0 };
    // Waits for the end of the opening animation, because the drag below is calculated from the
    // resting position.
    await expect.poll(async () => (await place()).y + (await place()).height).toBe(844);
    const { y, height } = await place();

    await page.mouse.move(100, y + 30);
    await page.mouse.down();
    await page.mouse.move(100, y + 30 + 0.4 * height, { steps: 4 });
    await page.mouse.up();
    // Grabs the sheet near the bottom while it is still sliding out, and drags it up by 60 points.
    // Waiting before this step would miss the closing animation.
    await page.mouse.move(100, 830);
    await page.mouse.down();
    await page.mouse.move(100, 770, { steps: 6 });
    await page.mouse.up();

    await expect(sheet).toBeHidden();
    await expect(page.getByTestId('bottomsheet-veil')).toHaveCSS('opacity', '0');
  });
});
