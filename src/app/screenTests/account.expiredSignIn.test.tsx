import { globalNavigationRef } from '@/core/navigation';
import { go, openAbove, type Step } from './driver';
import { configureSandbox, setUpPhone, sideEffects, startApp } from './phone';

setUpPhone();

const stay = { bookingReference: '41250001' };
const ben = { ...stay, title: 'Ben', index: 2, sequenceNumber: 2, totalCompanions: 3 };

test.each<[operation: string, guest: string, ...Step[]]>([
  [
    'updateTravelCompanion',
    'anna',
    openAbove('TravelCompanyCompanion', { ...ben, isContactPerson: false }),
    'Save',
  ],
  [
    'checkinNow',
    'jonas',
    openAbove('Reservation', { bookingReference: '41250042' }),
    'Check in',
    'checkbox',
    'Check in',
  ],
])(
  'sending `%s` with an expired sign-in opens the sign-in screen, and no alert',
  async (...row) => {
    const [operation, guest, ...steps] = row;
    await startApp({ guest });
    for (const rejected of [operation, 'refreshToken']) {
      const response = { operation: rejected, message: 'refused', errorCode: 4, times: 9 };
      await configureSandbox('next', response);
    }
    await go(...steps);
    expect(globalNavigationRef.getCurrentRoute()?.name).toBe('ReAuthenticate');
    expect(sideEffects.filter(effect => effect.startsWith('says'))).toEqual([]);
  },
);
