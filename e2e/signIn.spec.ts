import { getToken, storeGuest } from './deviceStorage.ts';
import { guests, tapTwice } from './guestActions.ts';
import { loginSheetOf } from './loginSheet.ts';
import { expect, type LogEntry, test } from './sandbox.ts';

const { anna, bob, eva } = guests;

const count = (log: LogEntry[], operation: string) =>
  log.filter(entry => entry.operation === operation).length;

/** Returns the activation code from the last email. */
function codeIn(log: LogEntry[]) {
  const mails = log.filter(({ event }) => event === 'mail') as { code?: string }[];
  return String(mails.at(-1)?.code);
}

test('a guest signs in and is still signed in after a restart', {
  tag: ['@orlimont', '@tablet'],
}, async ({ page, brand, sandbox }) => {
  const password = 'a"b\\c</script>';
  await sandbox.state({ guests: { [anna.email]: { password } } });
  // Loads the last page of the sign-in twice, because some web views report a loaded page to the
  // app twice. The app must use the authorisation code in the page's URL only once.
  await sandbox.next({ operation: 'login', data: { twice: true } });
  const sheet = loginSheetOf(page);
  await sheet.openApp(brand);
  const steps = await sheet.followSteps();
  await sheet.fillIn({ ...anna, password });

  await expect(sheet.welcome).toHaveText('Welcome Anna');
  expect((await steps()).slice(0, 3)).toEqual([
    { words: 'Logging you in', closeable: false },
    { words: 'Getting your details', closeable: false },
    { words: 'Finding your bookings', closeable: false },
  ]);
  await expect(page.getByRole('dialog')).toBeHidden();
  expect(count(await sandbox.log(), 'userToken')).toBe(1);

  await page.reload();
  await sheet.openTab('profile');
  await expect(page.getByTestId('logout')).toBeVisible();
  const sent = JSON.stringify(await sandbox.log());
  expect(sent).not.toContain('</script>');
});

const serverError = 'That didn’t work. Try again in a minute.';
const offline = 'You need the internet for this. Connect and try again.';
/**
 * Texts of the last two steps of the sign-in. The tests accept both, because the first of them may
 * already be over on a busy computer.
 */
const lastSteps = /^(Finding your bookings|Everything is ready)$/;

for (const [what, answer, words] of [
  ['the sign-in page fails', { operation: 'login-page', status: 500 }, serverError],
  [
    'the sign-in page redirects to an error',
    { operation: 'login-page', message: 'Oops' },
    serverError,
  ],
  [
    'the sign-in page has lost its session',
    { operation: 'login-page', message: 'Missing%2Bgigya%2Bsession' },
    offline,
  ],
  ['the sign-in page reports a failure', { operation: 'login', errorCode: 400093 }, serverError],
  ['the sign-in page has no connection', { operation: 'login', errorCode: 500026 }, offline],
  [
    'the sign-in page returns an empty code',
    { operation: 'login', data: { code: '' } },
    serverError,
  ],
  [
    'the response contains no token',
    { operation: 'userToken', data: { uuid: 'u-anna' } },
    serverError,
  ],
] as const) {
  test(`${what}: the guest reads an error and can try again`, async ({ page, brand, sandbox }) => {
    await sandbox.next(answer);
    const sheet = loginSheetOf(page);
    await sheet.openApp(brand);
    if (answer.operation !== 'login-page') await sheet.fillIn(anna);

    await expect(page.getByText(words)).toBeVisible();
    await sheet.retry.click();
    await sheet.fillIn(anna);
    await expect(sheet.step).toHaveText(lastSteps);
  });
}

test('the profile can’t be loaded: the guest reads an error and can try again', async ({
  page,
  brand,
}) => {
  const sheet = loginSheetOf(page);
  await sheet.openApp(brand);
  // Rejects all requests until the error is visible. Their number varies, because the app repeats
  // them automatically.
  const address = '**/identity/graphql';
  await page.route(address, route =>
    route.request().postData()?.includes('query profile')
      ? route.fulfill({ json: { errors: [{ message: 'down' }] } })
      : route.fallback(),
  );
  await sheet.fillIn(anna);
  const error = page.getByText('You’re logged in, but we couldn’t get your details.');
  // Waits up to 30 seconds, because the app tries three times before it shows the error.
  await expect(error).toBeVisible({ timeout: 30_000 });
  await page.unroute(address);
  await sheet.retry.click();
  await expect(sheet.step).toHaveText(lastSteps);
});

test('after a wrong password, the guest can try again', async ({ page, brand }) => {
  const sheet = loginSheetOf(page);
  await sheet.openApp(brand);
  await sheet.fillIn({ ...anna, password: 'Pa"ss' });
  await expect(page.getByText('Your email address or password isn’t right.')).toBeVisible();

  // Double-taps the retry button. The second tap must not press the link for a new account, which
  // appears at the same position.
  await tapTwice(page, sheet.retry, 0.5);
  await expect(sheet.button).toBeDisabled();
  // Adds a space to the email address, as the suggestions of a phone's keyboard do. The app must
  // ignore the space.
  await sheet.email.fill(`${anna.email} `);
  await sheet.password.fill(anna.password);
  await sheet.password.press('Enter');
  await expect(sheet.step).toHaveText('Finding your bookings');
});

test('signing in works with a slow page of the identity provider', async ({
  page,
  brand,
  sandbox,
}) => {
  await sandbox.next({ operation: 'login-page', delay: 4000 });
  const sheet = loginSheetOf(page);
  await sheet.openApp(brand);
  await sheet.fillIn(anna);
  await expect(sheet.step).toHaveText('Finding your bookings');
});

test('the sign-in form continues when the phone is online again', async ({ page, brand }) => {
  const sheet = loginSheetOf(page);
  await sheet.openApp(brand);
  await sheet.waitForPage();
  await page.evaluate('device.set({ online: false })');
  await sheet.fillIn(anna);
  await expect(page.getByText(offline)).toBeVisible();
  await page.evaluate('device.set({ online: true })');
  await expect(page.getByText(offline)).toBeHidden();
  await sheet.retry.click();
  await sheet.fillIn(anna);
  await expect(sheet.step).toHaveText('Finding your bookings');
});

test('a guest who signs in on the phone of another guest gets their own account', async ({
  page,
  brand,
  sandbox,
}) => {
  const sheet = loginSheetOf(page);
  await sheet.openApp(brand);
  await sheet.remember.click();
  await sheet.fillIn(anna);
  await expect(sheet.welcome).toHaveText('Welcome Anna');

  // Signs the guest out of the app only, and opens the sign-in form again. The identity provider
  // still knows the guest.
  const openAnew = async () => {
    await page.evaluate(() => {
      for (const key of Object.keys(localStorage)) {
        if (/\/token$|CACHE$/.test(key)) localStorage.removeItem(key);
      }
    });
    await page.reload();
    await sheet.open();
  };
  await openAnew();
  await expect(sheet.email).toHaveValue(anna.email);
  await expect(sheet.password).toHaveValue(anna.password);
  const eye = page.getByRole('dialog').getByRole('switch');
  await expect(eye).toBeHidden();
  // Waits until the field has selected its text. Before that, typing would add to the password
  // instead of replacing it.
  await sheet.password.click();
  await expect
    .poll(() => sheet.password.evaluate((field: HTMLInputElement) => field.selectionStart))
    .toBe(0);
  await sheet.password.press('x');
  await expect(eye).toBeVisible();

  // Signs in without "Remember me". Afterwards, the form must be empty for the next guest.
  await sheet.remember.click();
  await sheet.fillIn(anna);
  await expect(sheet.welcome).toHaveText('Welcome Anna');
  await openAnew();
  await expect(sheet.email).toHaveValue('');
  await expect(sheet.password).toHaveValue('');
  await sheet.fillIn(bob);
  await expect(sheet.welcome).toHaveText('Welcome Bob');
  expect(count(await sandbox.log(), 'userToken')).toBe(3);
});

test('a guest has to verify the email address before the first sign-in', async ({
  page,
  brand,
  sandbox,
}) => {
  await page.clock.install();
  const sheet = loginSheetOf(page);
  // Stores the credentials of another guest, Anna. The app must sign in Eva all the same.
  const remembered = JSON.stringify({ username: anna.email, password: anna.password });
  await sheet.openApp(brand, {
    [`keychain/service/com.example.${brand}-credentials`]: remembered,
  });
  await expect(sheet.email).toHaveValue(anna.email);
  // Simulates that the guest needs a minute to fill in the form. The sign-in must not time out in
  // the meantime.
  await sheet.waitForPage();
  await page.clock.fastForward('01:00');
  await sheet.fillIn(eva);

  const field = page.getByRole('textbox', { name: 'Activate your account' });
  const activate = page.getByRole('button', { name: 'Activate' });
  await field.fill('12345');
  await expect(activate).toBeDisabled();
  await sandbox.next({ operation: 'activateAccount', data: { success: false } });
  await field.fill('123456');
  await activate.click();
  await expect(page.getByText('that didn’t work')).toBeVisible();
  await sandbox.next({ operation: 'activateAccount', message: 'too many requests' });
  await activate.click();
  await expect(page.getByText('Too many wrong codes. Ask for a new one.')).toBeVisible();
  await expect(activate).toBeDisabled();

  await sandbox.next({ operation: 'activationCodeRequest', message: 'down' });
  await page.getByTestId('verify-account').click();
  await expect(page.getByText(serverError)).toBeVisible();
  await page.getByTestId('verify-account').click();
  await expect(page.getByText('We’ve sent you a new code.')).toBeVisible();
  await page.clock.fastForward('09:00');
  await field.fill(codeIn(await sandbox.log()));
  await activate.click();
  await expect(page.getByText('You’re logged in')).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(page.getByText('Hi Eva')).toBeVisible();
});

test('a guest whose sign-in has expired continues after verifying the email address', async ({
  page,
  app,
  brand,
  sandbox,
}) => {
  await storeGuest(page, brand, { ...(await getToken(page, anna)), expiryDate: 1 });
  await sandbox.state({ guests: { [anna.email]: { verified: false } } });
  await sandbox.next({ operation: 'refreshToken', message: 'refused', errorCode: 4 });
  await page.goto(app);
  await loginSheetOf(page).fillIn(anna);
  await expect(page.getByText(`code to ${anna.email}`)).toBeVisible();
  await page.getByRole('textbox').fill(codeIn(await sandbox.log()));
  await page.getByRole('button', { name: 'Activate' }).click();
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByRole('heading', { name: 'Log in again' })).toBeHidden();
});

test('a guest requests a new password', async ({ page, brand, sandbox }) => {
  const sheet = loginSheetOf(page);
  await sheet.openApp(brand);
  const address = page.getByRole('dialog').getByRole('textbox');
  await sheet.email.fill(anna.email);
  await page.getByTestId('login-forgot-password').click();
  await expect(address).toHaveValue(anna.email);
  await page.getByTestId('close').click();
  // The link "Forgot your password?" also appears after a failed sign-in. Its form contains the
  // entered email address, which the guest can correct.
  await sheet.open();
  await sheet.fillIn({ email: 'ana@example.org', password: 'guess' });
  await page.getByRole('link', { name: 'Forgot your password?' }).click();
  await expect(address).toHaveValue('ana@example.org');
  await address.fill(anna.email);
  const send = page.getByRole('button', { name: 'Send' });

  await sandbox.next({ operation: 'passwordResetRequest', status: 503 });
  await send.click();
  await expect(page.getByRole('alertdialog')).toContainText('That didn’t work');
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await send.click();
  await expect(page.getByRole('alertdialog')).toContainText('Check your inbox');
  const log = await sandbox.log();
  expect(log).toContainEqual(expect.objectContaining({ name: 'request_password_reset_error' }));
  expect(log).toContainEqual(expect.objectContaining({ event: 'mail', to: anna.email }));
});
