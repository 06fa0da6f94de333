import { useQueryClient } from '@tanstack/react-query';
import { useContext } from 'react';
import { READ_GUIDES_KEY } from '@/core/storageKeys';
import { useMessageList, useMessageListUpdater } from '@/domains/device';
import { showAlert } from '@/platform/alert';
import { storage } from '@/platform/storage';
import { ImageCacheContext } from '@/ui/images/ImageCacheProvider';
import { useBottomSheet } from '@/ui/sheet/BottomSheetProvider';
import { Sections } from '../components/Sections';
import { useConfirm } from '../components/useConfirm';
import type { DeviceState } from '../data/deviceState';
import { dropAnswers } from '../data/dropAnswers';

/** Shows what the app has stored on the phone, with buttons to delete it. */
export function DebugCleanup({ device }: { device: DeviceState }) {
  const confirm = useConfirm();
  const queryClient = useQueryClient();
  const { clearCache } = useContext(ImageCacheContext);
  const { clearBottomSheetPositionCache, getAmountOfBottomSheetPositionsCached } = useBottomSheet();
  const messages = useMessageList();
  const { clearNotifications } = useMessageListUpdater();

  return (
    <Sections
      sections={[
        {
          title: `Images (${device.numberOfImagesCached} cached)`,
          entries: [
            {
              button: 'Clear image cache',
              press: () => clearCache().then(device.refresh, () => {}),
            },
          ],
        },
        {
          title: `Bottom sheet (${getAmountOfBottomSheetPositionsCached()} positions cached)`,
          entries: [{ button: 'Clear positions cache', press: clearBottomSheetPositionCache }],
        },
        {
          title: `Notifications (${messages.length} saved on this device)`,
          entries: [
            {
              button: 'Delete all notifications',
              press: () =>
                confirm(
                  'Are you sure to delete all notifications on this device? ',
                  "These are all the messages behind the 'bell' button on the start tab.",
                  clearNotifications,
                ),
            },
          ],
        },
        {
          title: 'GraphQL Cache',
          entries: [
            {
              button: 'Clear',
              press() {
                showAlert('Clear Cache', 'Cache will be cleared');
                void dropAnswers(queryClient);
              },
            },
          ],
        },
        {
          title: 'Guides',
          entries: [
            {
              button: 'Remove all guides from local storage',
              press() {
                storage.remove(READ_GUIDES_KEY);
                showAlert('Guides cleared from local storage.');
              },
            },
          ],
        },
      ]}
    />
  );
}
