import { useEffect, useEffectEvent, useState } from 'react';
import { linkRouter } from '@/core/linkRouter';
import { until, untilReady } from '@/core/navigation';
import { thisApp } from '@/core/storeLinks';
import { startAttribution } from '@/platform/attribution';
import { dynamicLinks } from '@/platform/dynamicLinks';
import { useGetPitch } from '@/records/pitch';
import { useGetReservations } from '@/records/reservations';
import { useUser } from '@/session/userContext';
import { type LinkRequest, readAttributionLink, readDynamicLink } from './rules/links';
import { useKeyShareLink } from './useKeyShareLink';
import { usePitchCheckin } from './usePitchCheckin';

/** Maximum time to wait for the booking of a pitch whose QR code was scanned, in milliseconds. */
const BOOKING_PATIENCE = 20_000;

/**
 * Returns whether the app still waits for the guest's list of bookings, or for the booking of the
 * pitch whose QR code was scanned. Later refetches don't count as waiting.
 */
function useAwaitsBookings(pitch: string) {
  const { isLoggedIn, isAuthorized } = useUser();
  const list = useGetReservations();
  const { data, isLoading, errorUpdateCount } = useGetPitch(pitch);
  const isPart = data !== undefined && !data.type && errorUpdateCount === 0;
  // Bookings can't load until the guest signs in again, so there is no reason to wait.
  const isRefused = isLoggedIn && !isAuthorized;
  return !isRefused && (list.isLoading || isLoading || isPart);
}

/**
 * Handles links to a shared key and links from the QR code of a pitch. It waits until the guest's
 * bookings are loaded.
 */
export function useDynamicLinks() {
  const acceptKey = useKeyShareLink();
  // Pitch number from the last scanned QR code. It determines the booking for the check-in if the
  // guest has several.
  const [scanned, setScanned] = useState('');
  const checkIn = usePitchCheckin(scanned);
  const awaitsBookings = useAwaitsBookings(scanned);
  const canJudge = useEffectEvent(
    (pitch: string | undefined) => !awaitsBookings && (pitch ?? scanned) === scanned,
  );

  const follow = useEffectEvent((request: LinkRequest) => {
    if (request?.kind === 'keyShare') acceptKey(request.url).catch(() => {});
    if (request?.kind === 'pitch') checkIn().catch(() => {});
  });

  useEffect(() => {
    let lastScan: LinkRequest = null;
    // Waits until the bookings are loaded, and then handles the link. A link that has started the
    // app arrives before them.
    const answer = async (request: LinkRequest) => {
      if (!request) return;
      const pitch = request.kind === 'pitch' ? request.pitch : undefined;
      if (pitch) {
        lastScan = request;
        setScanned(pitch);
      }
      await untilReady();
      await until(() => canJudge(pitch), pitch ? BOOKING_PATIENCE : undefined);
      // Handles only the last scan, because the guest may have scanned several times while the
      // bookings were loading.
      if (!pitch || request === lastScan) follow(request);
    };
    linkRouter.processLink = ({ data }) => void answer(readAttributionLink(data));
    const initial = dynamicLinks.takeInitial(thisApp.dynamicLink);
    if (initial) void answer(readDynamicLink(initial));
    const stopLinks = dynamicLinks.onLink(
      thisApp.dynamicLink,
      url => void answer(readDynamicLink(url)),
    );
    const stopAttribution = startAttribution(thisApp.iosAppId, result => {
      if (result.deepLinkStatus === 'FOUND') linkRouter.processLink(result);
    });
    return () => {
      stopLinks();
      stopAttribution();
    };
  }, []);
}
