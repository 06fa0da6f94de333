import { act } from '@testing-library/react-native';
import { globalNavigationRef } from '@/core/navigation';
import { TokenManager } from '@/session/tokenManager';
import { open, openAbove, press, wait } from './driver';
import {
  comeBack,
  configureSandbox,
  restartWithoutCache,
  setUpPhone,
  startApp,
  tokenOf,
} from './phone';
import { testFailedQueries } from './techniques/failures';
import { testPresses } from './techniques/presses';
import { tab } from './techniques/rows';
import { testRequests, testWrongInput } from './techniques/steps';
import { testOpenScreensUpdate } from './techniques/updates';

setUpPhone();

testPresses([
  { route: 'Account', guest: 'jonas' },
  { route: 'SelectLanguageSheet', guest: 'jonas', depth: 0 },
  { route: 'CreateAccount' },
  { route: 'FeedbackConfirmation', guest: 'jonas' },
]);

testFailedQueries([{ route: 'Account', query: 'profile', shows: 'Anna de Vries' }]);

test('each screen offers the sign-in again when it has expired and the guest has closed the form', async () => {
  await startApp({ guest: 'anna' });
  for (const operation of ['profile', 'reservations', 'refreshToken']) {
    await configureSandbox('next', { operation, message: 'refused', errorCode: 4, times: 99 });
  }
  await restartWithoutCache();
  // The app opens the sign-in form by itself only once after each start. From then on, the guest
  // has to press one of these buttons.
  for (const [button, page, params] of [
    ['You’re no longer logged in, Log in again to use the Tovema app', 'BottomTabs'],
    ['Log in', 'BottomTabs', { screen: 'BookingsTab' }],
    ['Log in', 'Account'],
  ] as const) {
    await open(page, params);
    await press(`button ${button}`);
    expect(globalNavigationRef.getCurrentRoute()?.name).toBe('ReAuthenticate');
  }
});

const profile = tab('ProfileTab');
testWrongInput([
  { ...profile, form: 'a new password', steps: ['Log in', 'Forgot'] },
  { ...profile, form: 'feedback', steps: ['Give feedback'] },
  { route: 'CreateAccount', form: 'a new account', right: ['Repeat', 'A Password'] },
]);

testRequests([
  {
    ...profile,
    when: 'the guest has forgotten the password',
    steps: ['Log in', 'Forgot', ['Email address', 'anna@example.org '], 'Send'],
  },
  {
    route: 'CreateAccount',
    when: 'the first attempt fails and the code has expired',
    responses: [
      { operation: 'createAccount', message: 'down' },
      { operation: 'activateAccount', message: 'verification code expired' },
    ],
    steps: [
      'Woman',
      ['First name', 'Gwen'],
      ['Last name', 'Visser'],
      ['Email address', 'gwen@example.org '],
      ['Password', 'abcdEFGH12!?'],
      ['Repeat your password', 'abcdEFGH12!?'],
      'checkbox',
      'Send',
      'Send',
      ['Activate your account', '12345'],
      ['Activate your account', '123456'],
      'Activate',
    ],
  },
]);

const openProfile = openAbove('BottomTabs', { screen: 'ProfileTab' });
const openBooking = openAbove('Reservation', { bookingReference: '41250001' });
const signInAnna = () => act(async () => TokenManager.setToken(await tokenOf('anna')));

testOpenScreensUpdate([
  {
    after: 'the guest has changed the name on the website',
    steps: [openAbove('Account')],
    meanwhile: { guests: { 'anna@example.org': { firstName: 'Hanna' } } },
    act: [wait(3), comeBack],
    shows: 'Hanna de Vries',
  },
  {
    after: 'the guest selects the dark appearance',
    steps: [openProfile, 'Appearance'],
    act: ['Dark', 'Close'],
    shows: 'button Appearance, Dark',
  },
  {
    after: 'the guest selects another language',
    steps: [openBooking],
    act: [openProfile, 'English', 'Nederlands', openBooking],
    shows: 'Boekingen',
  },
  {
    after: 'the guest signs out',
    steps: [openProfile],
    act: ['Log out', 'Log out'],
    shows: 'Log in',
  },
  {
    after: 'another guest signs in',
    guest: 'mila',
    steps: [openProfile],
    act: [
      'Log out',
      'Log out',
      signInAnna,
      openAbove('BottomTabs', { screen: 'StartTab' }),
      comeBack,
    ],
    shows: 'House number 12',
  },
]);
