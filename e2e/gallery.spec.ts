import { expect, test } from './sandbox.ts';

const themes = ['TVK - Light', 'TVK - Dark', 'TVK - Dark Christmas', 'ORX - Light', 'ORX - Dark'];

test('every component draws in every theme', { tag: '@tablet' }, async ({ page, app }) => {
  test.slow();
  const errors: string[] = [];
  page.on('console', message => {
    // A picture that can't be had is one of the samples.
    const isSample = message.text().startsWith('Failed to load resource');
    if (message.type() === 'error' && !isSample) errors.push(`${page.url()}: ${message.text()}`);
  });

  /** Changes the theme of the running page, as a guest may. */
  const showInEveryTheme = async (address: string) => {
    await page.goto(address);
    for (const theme of themes) {
      await page.evaluate(name => {
        location.hash = name;
      }, theme);
      await expect(page.getByRole('main')).toBeVisible();
    }
  };

  await page.goto(`${app}?gallery`);
  const families = page.getByRole('group', { name: 'Family' }).getByRole('button');
  await expect(families.first()).toBeVisible();
  for (const name of await families.allTextContents()) {
    await showInEveryTheme(`${app}?gallery=${name}`);
    const screens = page.locator('a[href*="sample="]');
    for (const address of await screens.evaluateAll(links =>
      links.map(link => link.getAttribute('href') ?? ''),
    )) {
      await showInEveryTheme(address);
    }
  }
  expect(errors).toEqual([]);
});
