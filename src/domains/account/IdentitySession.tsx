import { Suspense } from 'react';
import { useAtom } from '@/core/atom';
import { ScreenOverlay } from '@/platform/screenOverlay';
import { endingSession } from './data/identitySession';
import { part } from './lazy';

const SAPLogoutWebview = part('SAPLogoutWebview');

/**
 * Renders the hidden page that ends the session at the identity provider. On iOS, a page below a
 * full screen would stop.
 */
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
