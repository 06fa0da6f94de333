import { useEffect, useEffectEvent } from 'react';
import { linkRouter } from '@/app/core/linkRouter';
import { untilReady } from '@/app/core/navigation';
import { thisApp } from '@/app/core/storeLinks';
import { startAttribution } from '@/platform/attribution';
import { dynamicLinks } from '@/platform/dynamicLinks';
import { type LinkRequest, readAttributionLink, readDynamicLink } from './rules/links';
import { useKeyShareLink } from './useKeyShareLink';
import { usePitchCheckin } from './usePitchCheckin';

/**
 * Answers the web links that open the app: a shared key, the code of a camping pitch. They are
 * judged by what is loaded at that moment.
 */
export function useDynamicLinks() {
  const acceptKey = useKeyShareLink();
  const checkIn = usePitchCheckin();

  const follow = useEffectEvent((request: LinkRequest) => {
    // A link whose key can't be decrypted is dropped.
    if (request?.kind === 'keyShare') acceptKey(request.url).catch(() => {});
    if (request?.kind === 'pitch') checkIn(request.pitch).catch(() => {});
  });

  useEffect(() => {
    // A link that starts the app is there before the guest and the saved bookings are.
    const answer = (request: LinkRequest) => void untilReady().then(() => follow(request));
    linkRouter.processLink = ({ data }) => answer(readAttributionLink(data));
    dynamicLinks.getInitial(thisApp.dynamicLink).then(
      url => url && answer(readDynamicLink(url)),
      () => {},
    );
    const stopLinks = dynamicLinks.onLink(thisApp.dynamicLink, url => answer(readDynamicLink(url)));
    const stopAttribution = startAttribution(thisApp.iosAppId, result => {
      if (result.deepLinkStatus === 'FOUND') linkRouter.processLink(result);
    });
    return () => {
      stopLinks();
      stopAttribution();
    };
  }, []);
}
