import { globalNavigationRef } from '@/core/navigation';
import { go, openAbove } from './driver';
import { configureSandbox, setUpPhone, startApp } from './phone';

setUpPhone();

test('when the button of a popup requires a new sign-in, closing the popup doesn’t close the sign-in screen', async () => {
  await startApp({ guest: 'anna' });
  for (const operation of ['keyShareCode', 'refreshToken']) {
    await configureSandbox('next', { operation, message: 'refused', errorCode: 4, times: 9 });
  }
  const openScreen = () => globalNavigationRef.getCurrentRoute()?.name;
  await go(openAbove('KeyShare', { bookingReference: '41250001' }), 'Ben', 'Share a new link');
  expect(openScreen()).toBe('ReAuthenticate');
  await go('Close');
  expect(openScreen()).toBe('KeyShare');
});
