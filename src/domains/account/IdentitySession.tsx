import { Suspense } from 'react';
import { useAtom } from '@/core/atom';
import { ScreenOverlay } from '@/platform/screenOverlay';
import { endingSession } from './data/identitySession';
import { part } from './lazy';

const SAPLogoutWebview = part('SAPLogoutWebview');

/** Where the identity provider's session ends. A page beneath a full screen would not go on on iOS. */
export function IdentitySession() {
  const tell = useAtom(endingSession);
  if (!tell) return null;
  return (
    <ScreenOverlay isModal={false}>
      <Suspense>
        <SAPLogoutWebview onSuccess={() => tell(true)} onError={() => tell(false)} />
      </Suspense>
    </ScreenOverlay>
  );
}
