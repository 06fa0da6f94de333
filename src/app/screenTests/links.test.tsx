import { Share } from 'react-native';
import { linkRouter } from '@/core/linkRouter';
import { globalNavigationRef } from '@/core/navigation';
import { readLongLink } from '@/platform/dynamicLinks/longLink';
import * as stores from '@/platform/storeVersion';
import { controls, press, read } from './page';
import { setUpPhone, sideEffects, startApp, waitUntilIdle } from './phone';

setUpPhone();

/** What a link from outside tells the guest, and what the button below does. */
async function follow(data: { link: string; details?: string }) {
  const before = read();
  const known = [...controls().keys()];
  linkRouter.processLink({ deepLinkStatus: 'FOUND', data });
  await waitUntilIdle();
  const told = read().filter(words => !before.includes(words));
  const button = [...controls().keys()].find(name => !known.includes(name));
  await press(`${button}`);
  const { name, params } = globalNavigationRef.getCurrentRoute() ?? {};
  const isClosed = !read().includes(`${told[0]}`);
  const leads = `${name} ${JSON.stringify(params) ?? ''}`;
  return [
    ...told,
    `${button}: ${[...sideEffects, leads].join(' | ')}${isClosed ? '' : ', and stays'}`,
  ];
}

const today = { arrivalDate: Date.parse('2027-06-16T00:00+02:00') / 1000 };
const ready = { ...today, accommodationReadyDateTime: 1 };

test.each([
  { name: 'of another pitch', pitch: '013' },
  { name: 'a day early', pitch: '012' },
  {
    name: 'before anybody knows from when on',
    pitch: '012',
    booking: { accommodationReadyDateTime: null },
  },
  { name: 'after the arrival', pitch: '012', booking: { status: 'ARRIVED' } },
  { name: 'of another pitch after the arrival', pitch: '013', booking: { status: 'ARRIVED' } },
  {
    name: 'with a bill to pay',
    pitch: '012',
    booking: { ...ready, checklist: { needsToPay: true }, pendingPayment: 10 },
  },
  { name: 'without a booking', pitch: '012', guest: 'greta' },
])('whoever scans a pitch’s code $name reads why it helps no further', async row => {
  const { pitch, booking = {}, guest = 'bob' } = row;
  await startApp('en-US', guest, { state: { bookings: { 41250002: booking } } });
  const link = 'https://go.tovema.example/x/ijn79s4b';
  expect(await follow({ link, details: `PKA-${pitch}` })).toMatchSnapshot();
});

const keyLink = (data: string) => ({
  link: `https://open.tovema.example/sharedigitalkey?data=${encodeURIComponent(data)}`,
});

test('a key’s link that this app can’t read offers the newer one, if there is one', async () => {
  await startApp('en-US', 'bob');
  const ask = jest.spyOn(stores, 'getStoreVersion').mockResolvedValue('0.0.1');
  expect(await follow(keyLink('broken'))).toMatchSnapshot();
  ask.mockResolvedValue('999.0.0');
  expect(await follow(keyLink('broken'))).toMatchSnapshot();
});

test('a key’s link that comes too late, or back to who has sent it, says so', async () => {
  await startApp('en-US', 'anna');
  globalNavigationRef.navigate('KeyShare', { bookingReference: '41250001', showAllInCombi: false });
  await waitUntilIdle();
  await press([...controls().keys()].find(name => name.includes('Ben')) ?? '');
  await press('button Share a new link');
  const [message] = jest.mocked(Share.share).mock.lastCall ?? [];
  const link = readLongLink(/https:[^\s"]+/.exec(JSON.stringify(message))?.[0] ?? '');
  const data = new URL(link).searchParams.get('data') ?? '';
  expect(await follow(keyLink(data))).toMatchSnapshot();

  await startApp('en-US');
  // Who doesn’t want it now can leave.
  expect(await follow(keyLink(data))).toMatchSnapshot();
  jest.setSystemTime(Date.parse('2027-09-01T12:00Z'));
  expect(await follow(keyLink(data))).toMatchSnapshot();
});
