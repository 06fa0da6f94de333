import { expect, test } from './sandbox.ts';

test('the app opens', { tag: ['@orlimont', '@tablet'] }, async ({ page, app }) => {
  await page.goto(app);
  await expect(page.locator('#root')).toHaveText(/\w/);
});
