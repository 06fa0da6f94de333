import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { BottomSheetContext, useBottomSheet } from '@/ui/sheet/BottomSheetProvider';
import { useSendFeedback } from '../../data/feedback';
import { useLogout } from '../../data/logout';
import { FeedbackSheet } from './FeedbackSheet';
import { LogoutConfirmationSheet } from './LogoutConfirmationSheet';

jest.mock('../../data/feedback', () => ({ useSendFeedback: jest.fn() }));
jest.mock('../../data/logout', () => ({ useLogout: jest.fn() }));
jest.mock('../../data/identitySession', () => ({ endIdentitySession: async () => true }));

const closeBottomSheet = jest.fn();
function Sheet({ children }: { children: ReactNode }) {
  const host = { ...useBottomSheet(), closeBottomSheet };
  return <BottomSheetContext.Provider value={host}>{children}</BottomSheetContext.Provider>;
}

const press = (text: string) => fireEvent.press(screen.getByText(text));
async function sendRemark() {
  await press('app.conversation.feedback.positive');
  await fireEvent.changeText(screen.getByLabelText('app.conversation.feedback.remarks'), 'Lovely');
  return 'app.general.send';
}
const signOut = async () => 'app.login.logout.confirmation.positive';

test.each([
  ['feedback', <FeedbackSheet key="feedback" scrollViewRef={{ current: null }} />, sendRemark],
  ['sign-out', <LogoutConfirmationSheet key="logout" />, signOut],
])(
  'a slow response to the %s doesn’t close a bottom sheet that the guest has opened meanwhile',
  async (_, sheet, start) => {
    jest.useFakeTimers();
    for (const leaves of [false, true]) {
      closeBottomSheet.mockClear();
      let end = () => {};
      const isOver = new Promise<void>(resolve => (end = resolve));
      jest.mocked(useSendFeedback).mockReturnValue({ sendFeedback: () => isOver });
      jest.mocked(useLogout).mockReturnValue({ logout: () => isOver });
      const { unmount } = await render(<Sheet>{sheet}</Sheet>);
      const button = screen.getByText(await start());
      await act(async () => {
        void fireEvent.press(button);
        await Promise.resolve();
      });
      if (leaves) await unmount();
      await act(async () => end());
      await act(() => jest.advanceTimersByTimeAsync(1000));
      expect(closeBottomSheet).toHaveBeenCalledTimes(leaves ? 0 : 1);
      await unmount();
    }
  },
);
