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

/** Milliseconds for which a pitch waits for its booking: without it nobody can be checked in. */
const BOOKING_PATIENCE = 20_000;

/** True while the guest's bookings, and all about that pitch, are on their way for the first time. */
function useAwaitsBookings(pitch: string) {
  const { isLoggedIn, isAuthorized } = useUser();
  const list = useGetReservations();
  const { data, isLoading, errorUpdateCount } = useGetPitch(pitch);
  const isPart = data !== undefined && !data.type && errorUpdateCount === 0;
  // None come before the guest has signed in again, and by then the link would cover the form.
  const isRefused = isLoggedIn && !isAuthorized;
  return !isRefused && (list.isLoading || isLoading || isPart);
}

/**
 * Answers the web links that open the app: a shared key, the code of a camping pitch. They are
 * judged by what is loaded at that moment.
 */
export function useDynamicLinks() {
  const acceptKey = useKeyShareLink();
  // Of several pitches the code tells which one is meant.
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
    // A link that starts the app is there before the guest and the bookings are.
    const answer = async (request: LinkRequest) => {
      if (!request) return;
      const pitch = request.kind === 'pitch' ? request.pitch : undefined;
      if (pitch) {
        lastScan = request;
        setScanned(pitch);
      }
      await untilReady();
      await until(() => canJudge(pitch), pitch ? BOOKING_PATIENCE : undefined);
      // Who saw nothing happen may have scanned again.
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
