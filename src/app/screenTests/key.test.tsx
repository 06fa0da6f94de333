import { Share } from 'react-native';
import { globalNavigationRef } from '@/core/navigation';
import { readLongLink } from '@/platform/dynamicLinks/longLink';
import * as stores from '@/platform/storeVersion';
import { controls, go, open, openAbove } from './driver';
import { comeBack, configureSandbox, restart, setUpPhone, startApp } from './phone';
import { testFailedQueries } from './techniques/failures';
import { followLink } from './techniques/links';
import { testPresses } from './techniques/presses';
import { sharedBookings } from './techniques/rows';
import { testScreens } from './techniques/screens';
import { testOpenScreensUpdate } from './techniques/updates';

setUpPhone();

const annas = { parkCode: 'PKA', bookingReference: '41250001' };
const german = { culture: 'de-DE', guest: 'anna' };

testPresses([
  { ...german, route: 'KeyScreenPage', params: { showClose: true } },
  { ...german, route: 'KeyShare', params: { ...annas, showAllInCombi: true } },
  {
    culture: 'nl-NL',
    guest: 'anna',
    route: 'KeyShare',
    params: annas,
    steps: ['Ben'],
    depth: 1,
  },
  { ...german, route: 'KeyInstructions', params: annas },
  { ...german, route: 'KeyFacilityInstructions', params: { ...annas, facilityId: 'F2' } },
  { ...german, route: 'KeyDoesNotWork', params: annas },
  { ...german, route: 'PinCode', params: annas },
]);

testScreens([
  {
    route: 'KeyShare',
    when: 'two accommodations were booked together',
    guest: 'carla',
    params: { bookingReference: '41250015', combiReference: 'C4125', showAllInCombi: true },
  },
  {
    route: 'KeyInstructions',
    when: 'a friend has shared the key',
    stored: sharedBookings('41250001'),
    params: annas,
  },
  {
    route: 'PinCode',
    when: 'the booking is the next one',
    guest: 'carla',
    params: { bookingReference: '41250013' },
  },
  {
    route: 'KeyDoesNotWork',
    when: 'a friend has shared the key',
    stored: sharedBookings('41250001'),
    params: annas,
  },
  {
    route: 'KeyFacilityInstructions',
    when: 'the guest has an access code but the door has no keypad',
    guest: 'anna',
    params: { ...annas, parkCode: 'PKB', facilityId: 'S' },
    state: {
      parks: { PKB: { facilities: [{ id: 'S', name: 'Sauna', lockType: 'SaltoWallReader' }] } },
    },
  },
]);

testFailedQueries([
  { route: 'PinCode', query: 'pinCode', shows: 'Your access code is valid', params: annas },
  { route: 'KeyShare', query: 'reservation', shows: 'Ben de Vries', params: annas },
]);

const ben = { id: '1', firstName: 'Ben', middleName: 'de', lastName: 'Vries' };
testOpenScreensUpdate([
  {
    after: 'the guest returns to the shared keys',
    steps: [openAbove('KeyShare', { ...annas, showAllInCombi: true })],
    meanwhile: { bookings: { 41250001: { keyGuests: [ben] } } },
    act: [comeBack],
    shows: 'Activated',
  },
]);

test('KeyShare shares the key with one companion after the other', async () => {
  await startApp({ guest: 'emma' });
  await configureSandbox('state', { bookings: { 41250051: { lockType: 'SaltoNeo' } } });
  const openShare = () => open('KeyShare', { bookingReference: '41250051' });
  const rows = (name: string) => [...controls().keys()].filter(each => each.includes(name));
  // Opens and closes a bottom sheet. The next popup must open on the screen `PopupOverlay`, because
  // it would be invisible inside the closed bottom sheet.
  await go('Profile', 'Give feedback', 'Close');
  await openShare();
  await go('Lily');
  expect(globalNavigationRef.getCurrentRoute()?.name).toBe('PopupOverlay');
  await go('Share a new link', 'Oscar');
  const shared = [
    'button Jack Clarke, Not shared yet, Share',
    'button Lily Clarke, Shared, Share',
    'button Oscar Clarke, Shared, Share',
  ];
  expect(rows('Clarke')).toEqual(shared);
  await restart();
  await openShare();
  expect(rows('Clarke')).toEqual(shared);
  await go('Jack');
  expect(rows('Jack')).toEqual(['button Jack Clarke, Shared, Share']);
});

const keyLink = (data: string) => ({
  link: `https://open.tovema.example/sharedigitalkey?data=${encodeURIComponent(data)}`,
});

test('an unreadable link of a shared key offers an update if there is one', async () => {
  await startApp({ guest: 'bob' });
  const getVersion = jest.spyOn(stores, 'getStoreVersion').mockResolvedValue('0.0.1');
  expect(await followLink(keyLink('broken'))).toMatchSnapshot();
  getVersion.mockResolvedValue('999.0.0');
  expect(await followLink(keyLink('broken'))).toMatchSnapshot();
});

test('opening the link of a shared key shows an error when the link has expired or is the guest’s own', async () => {
  await startApp({ guest: 'anna' });
  await go(openAbove('KeyShare', { bookingReference: '41250001', showAllInCombi: false }));
  await go('Ben', 'Share a new link');
  const [message] = jest.mocked(Share.share).mock.lastCall ?? [];
  const link = readLongLink(/https:[^\s"]+/.exec(JSON.stringify(message))?.[0] ?? '');
  const data = new URL(link).searchParams.get('data') ?? '';
  expect(await followLink(keyLink(data))).toMatchSnapshot();

  await startApp({});
  // After this start without a sign-in, the app can't know that this is Anna's own key. The link
  // must open the form for accepting the key.
  expect(await followLink(keyLink(data))).toMatchSnapshot();
  jest.setSystemTime(Date.parse('2027-09-01T12:00Z'));
  expect(await followLink(keyLink(data))).toMatchSnapshot();
});
