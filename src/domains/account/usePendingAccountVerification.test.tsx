import { renderHook } from '@testing-library/react-native';
import { SheetOpenerContext } from '@/ui/sheet/BottomSheetProvider';
import { pendingAccountVerification } from './data/pendingAccountVerification';
import { usePendingAccountVerification } from './usePendingAccountVerification';

const HOUR = 3_600_000;

test.each([
  ['it expires in an hour', HOUR, true],
  ['it expired an hour ago', -HOUR, false],
])(
  'asks for the access code when the app starts, unless the code has expired: %s',
  async (_, left, isAsked) => {
    const account = { email: 'gwen@example.org', password: 'secret' };
    await pendingAccountVerification.set({ expiry: Date.now() + left, vToken: 'v-1', ...account });
    const openBottomSheet = jest.fn();
    await renderHook(usePendingAccountVerification, {
      wrapper: ({ children }) => (
        <SheetOpenerContext value={openBottomSheet}>{children}</SheetOpenerContext>
      ),
    });
    expect(openBottomSheet).toHaveBeenCalledTimes(isAsked ? 1 : 0);
    expect('vToken' in (await pendingAccountVerification.get())).toBe(isAsked);
  },
);
