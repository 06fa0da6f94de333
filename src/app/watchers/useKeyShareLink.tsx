import type { ReactElement } from 'react';
import { checkUpdate, useAppStoreLink } from '@/core/appVersion';
import { getCurrentUnix } from '@/core/clock';
import { goBackAsync, navigateAsync } from '@/core/navigation';
import { readKeyShare } from '@/domains/key';
import { useText } from '@/i18n/texts';
import { links } from '@/platform/links';
import { withTimeout } from '@/platform/withTimeout';
import { useGetReservations } from '@/records/reservations';
import { PopupContent } from '@/ui/popup/PopupContent';
import { usePopup } from '@/ui/popup/PopupProvider';
import { readLinkData } from './rules/links';

/**
 * Timeout for checking whether the app store has a newer version of the app, in milliseconds. It is
 * short, because the guest may be waiting at the door.
 */
const UPDATE_CHECK_TIMEOUT_MS = 3000;

const refusals = {
  error: {
    title: 'app.key.share.accept.error.error.title',
    text: 'app.key.share.accept.error.error.text',
  },
  alreadyPresent: {
    title: 'app.key.share.accept.error.alreadyPresent.title',
    text: 'app.key.share.accept.error.alreadyPresent.text',
  },
  expired: {
    title: 'app.key.share.accept.error.expired.title',
    text: 'app.key.share.accept.error.expired.text',
  },
} as const;

/**
 * Returns a function that handles the link to a shared key. It opens the screen for accepting the
 * key, or explains why that isn't possible.
 */
export function useKeyShareLink() {
  const text = useText();
  const { openPopup, closePopup } = usePopup();
  const storeLink = useAppStoreLink();
  const { data: bookings } = useGetReservations();

  /**
   * Shows a popup. If the popup of an earlier link is still open, it has to be closed first,
   * because `openPopup` would only close it and show nothing.
   */
  const show = (component: ReactElement) => {
    closePopup();
    openPopup({ component });
  };

  const refuse = (reason: keyof typeof refusals) =>
    show(
      <PopupContent
        symbol="attention"
        title={text(refusals[reason].title)}
        text={text(refusals[reason].text)}
        ctaText={text('app.general.understood')}
        onCTA={() => void goBackAsync()}
        closeOnCTA
      />,
    );

  const askForUpdate = () =>
    show(
      <PopupContent
        symbol="attention"
        title={text('app.key.share.accept.error.incompatible.title')}
        text={text('app.key.share.accept.error.incompatible.text')}
        ctaText={text(
          'app.key.activeKeyActions.instructions.keyIssues.suggestions.appUpdate.ctaText',
        )}
        onCTA={() => links.open(storeLink)}
        closeOnCTA
        showClose
      />,
    );

  return async (url: string) => {
    const data = readLinkData(url);
    const references = bookings?.activeBookings.map(booking => booking.bookingReference) ?? [];
    const keyShare = await readKeyShare(data, references, getCurrentUnix());
    if (typeof keyShare !== 'string') {
      closePopup();
      return navigateAsync('KeyShareAccept', keyShare);
    }
    if (keyShare !== 'unreadable') return refuse(keyShare);
    // A newer version of the app may be able to read the link. If the app store doesn't respond in
    // time, the guest sees an error instead of the request to update.
    const { appUpdateAvailable } = await withTimeout(UPDATE_CHECK_TIMEOUT_MS, checkUpdate()).catch(
      () => ({
        appUpdateAvailable: false,
      }),
    );
    return appUpdateAvailable ? askForUpdate() : refuse('error');
  };
}
