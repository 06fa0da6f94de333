import { getToken, store, storeGuest } from './deviceStorage.ts';
import { createGuestActions, getOpenedUrl, guests, swipeBy } from './guestActions.ts';
import { expect, test } from './sandbox.ts';

test('a guest finds the reception and the answers to common questions', {
  tag: ['@orlimont', '@tablet'],
}, async ({ page, app, brand, sandbox }) => {
  const guest = brand === 'tovema' ? guests.anna : guests.finn;
  await storeGuest(page, brand, await getToken(page, guest));
  // The guest has selected another park before. The app must show the park of the booking instead.
  await store(page, brand, { selectedPark: 'PKB' });
  await page.goto(app);
  await createGuestActions(page).openTab('bookings');
  await page.getByTestId('booking-card').first().click();
  await page.getByRole('button', { name: 'Contact reception' }).click();
  const contact = page.getByTestId('contact-scroll');
  await expect(contact).toContainText(brand === 'tovema' ? 'Heidehof' : 'Orlimont');
  await expect(contact).toContainText('Today');
  expect(await getOpenedUrl(page, contact.getByRole('button', { name: 'Call us' }))).toMatch(
    /^tel:\+\d+$/,
  );
  const letter = await getOpenedUrl(page, contact.getByRole('button', { name: 'Email us' }));
  expect(letter).toMatch(/^mailto:[\w-]+@/);
  if (brand === 'tovema') {
    expect(await getOpenedUrl(page, contact.getByText('112'))).toBe('tel:112');
    const way = await getOpenedUrl(page, contact.getByRole('link', { name: 'Directions' }));
    expect(decodeURIComponent(way)).toContain('?q=Heideweg 1 Veldrode');
  }
  await contact.getByRole('button', { name: 'Good to know' }).click();
  await page.getByRole('button', { name: 'Pets' }).click();
  await expect(page.getByText('Your dog is welcome')).toBeVisible();

  const reports = async () => (await sandbox.log()).map(({ name }) => name);
  await expect
    .poll(reports)
    .toEqual(expect.arrayContaining(['/frontdesk', 'contact_call', 'show_activity']));
  for (let screen = 0; screen < 3; screen++) await page.evaluate(() => window.device.back());
  await expect(contact).toBeHidden();
});

test('a guest reads the tips, which are marked as read afterwards', {
  tag: ['@orlimont'],
}, async ({ page, app, brand, sandbox }) => {
  const guest = brand === 'tovema' ? guests.anna : guests.finn;
  await storeGuest(page, brand, await getToken(page, guest));
  await page.goto(app);
  const first = page.getByTestId('guide-thumbnail').first();
  const title = (await first.innerText()).split('\n').at(-1) ?? '';
  await first.click();
  await expect(page.getByRole('heading', { name: title }).last()).toBeVisible();

  const next = page.getByTestId('guide-next-button').and(page.locator(':not([inert] *)'));
  const events = async () =>
    (await sandbox.log()).map(({ name }) => name ?? '').filter(name => name.startsWith('guide'));
  const isOver = async () => (await events()).includes('guides_complete');
  while (!(await isOver())) {
    const before = (await events()).length;
    await next.click();
    await expect.poll(async () => (await events()).length).toBeGreaterThan(before);
  }
  await expect(next).toBeHidden();
  const log = await events();
  expect(log.filter(name => name === 'guide_begin')).toHaveLength(
    log.filter(name => name === 'guide_complete').length,
  );

  await page.reload();
  await first.click();
  const opened = async () =>
    (await sandbox.log()).flatMap(({ name, params }) =>
      name === 'guides_begin' ? [params?.status] : [],
    );
  await expect.poll(opened).toEqual(['unread', 'read']);
});

test('a diagonal swipe changes the tip', async ({ page, app, brand, sandbox }) => {
  await storeGuest(page, brand, await getToken(page));
  await page.goto(app);
  await page.getByTestId('guide-thumbnail').filter({ hasText: 'Around' }).click();
  const shows = (title: string) =>
    expect(page.getByRole('heading', { name: title })).toBeInViewport({ ratio: 1 });
  await shows('Get up early');

  const thumb = { x: 300, y: 500 };
  await swipeBy(page, thumb, [-200, -90]);
  await shows('Rent a bicycle');
  await swipeBy(page, thumb, [-200, 90]);
  await shows('Check off your tasks');
  // The first of these two swipes is mostly vertical, so it must not change the tip.
  await swipeBy(page, thumb, [-90, -200]);
  await swipeBy(page, thumb, [-200, -90]);
  await shows('Drive up to the barrier');
  await swipeBy(page, { x: 100, y: 500 }, [200, 90]);
  await shows('Check off your tasks');

  const begun = (await sandbox.log()).filter(({ name }) => name === 'guide_begin');
  expect(begun.map(({ params }) => params?.origin)).toEqual(['start', 'swipe']);
});

test('a tip is still reachable after a swipe that was reversed', async ({
  page,
  app,
  brand,
  sandbox,
}) => {
  // Moves the arrival to two days ago, because the guide for the third day of a stay has only one
  // slide. A swipe then leads directly to the next guide.
  const arrivalDate = Math.floor(Date.now() / 1000) - 2 * 24 * 3600;
  await sandbox.state({ bookings: { '41250001': { arrivalDate } } });
  await page.emulateMedia({ reducedMotion: 'no-preference' });
  await storeGuest(page, brand, await getToken(page));
  await page.goto(app);
  await page.getByTestId('guide-thumbnail').filter({ hasText: 'After dinner' }).click();
  const inSight = page.locator(':not([inert] *)');
  const tip = page.getByRole('heading', { name: 'Take a blanket' }).and(inSight);
  await expect(tip).toBeInViewport({ ratio: 1 });

  // Uses a simulated clock, so that the finger touches the screen at the same moment of the
  // animation on each computer.
  await page.clock.install();
  await page.clock.pauseAt(Date.now() + 5000);
  const session = await page.context().newCDPSession(page);
  const draw = async (...way: number[]) => {
    for (const [index, x] of way.entries()) {
      const type = index ? 'touchMove' : 'touchStart';
      await session.send('Input.dispatchTouchEvent', { type, touchPoints: [{ x, y: 300 }] });
      await page.clock.runFor(16);
    }
    await session.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  };
  const next = page.getByTestId('guide-next-button').and(inSight);
  for (const turn of [() => draw(300, 280, 255, 225), () => next.press('Enter')]) {
    await turn();
    await page.clock.runFor(50);
    await draw(100, 115, 140, 200, 280, 380);
    await page.clock.runFor(1000);
    await expect(tip).toBeInViewport({ ratio: 1 });
  }
  await next.press('Enter');
  await page.clock.runFor(1000);
  await expect(tip).toBeHidden();
});

test('the keyboard focus skips the tips and lists beside the visible one', async ({
  page,
  app,
  brand,
}) => {
  await storeGuest(page, brand, await getToken(page));
  await page.goto(app);
  const passOn = async (presses: number) => {
    for (let press = 0; press < presses; press++) await page.keyboard.press('Tab');
  };
  await page.getByTestId('guide-thumbnail').filter({ hasText: 'Around' }).press('Enter');
  const tip = page.getByRole('heading', { name: 'Get up early' });
  await expect(tip).toBeInViewport({ ratio: 1 });
  await passOn(4);
  await expect(tip).toBeInViewport({ ratio: 1 });
  // The button "Next" must keep the keyboard focus when it shows the next tip.
  const next = page.getByTestId('guide-next-button').and(page.locator(':not([inert] *)'));
  await next.focus();
  for (const title of ['Rent a bicycle', 'Check off your tasks', 'Drive up to the barrier']) {
    await page.keyboard.press('Enter');
    await expect(page.getByRole('heading', { name: title })).toBeInViewport({ ratio: 1 });
    await expect(next).toBeFocused();
  }
  await page.evaluate(() => window.device.back());

  const toRegion = page.getByTestId('start-scroll').getByTestId('show-all-region');
  await toRegion.press('Enter');
  const farm = page.getByRole('button', { name: 'Klaver play farm' });
  await page.getByRole('tab', { name: 'Nature' }).click();
  await page.getByRole('button', { name: 'Canoeing' }).click({ trial: true });
  await page.getByRole('tab', { name: 'Kids' }).click();
  await farm.focus();
  await passOn(1);
  await expect(farm).toBeInViewport({ ratio: 1 });
  await page.getByRole('button', { name: 'Close' }).press('Enter');
  await expect(toRegion).toBeFocused();
});

test('a tip can link to a phone number, an email address and another app', {
  tag: ['@orlimont'],
}, async ({ page, app, brand, sandbox }) => {
  const addresses = ['tel:+31201234567', 'mailto:info@example.org', 'bikes://rent?days=2'];
  const slides = addresses.map(url => ({
    id: url,
    title: url,
    link: { url, text: `Open ${url}` },
  }));
  const ways = { id: 'ways', title: 'Ways', unitTypes: ['BUNGALOW'], slides };
  await sandbox.next({ operation: 'guides', times: 9, data: [ways] });
  const guest = brand === 'tovema' ? guests.anna : guests.finn;
  await storeGuest(page, brand, await getToken(page, guest));
  await page.goto(app);
  await page.getByTestId('guide-thumbnail').click();
  for (const url of addresses) {
    const inSight = page.locator(':not([inert] *)');
    const button = page.getByRole('link', { name: `Open ${url}` }).and(inSight);
    expect(await getOpenedUrl(page, button)).toBe(url);
    await page.getByTestId('guide-next-button').and(inSight).click();
  }
});
