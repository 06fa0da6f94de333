import { Suspense } from 'react';
import { useAtom } from '@/core/atom';
import { ScreenOverlay } from '@/platform/screenOverlay';
import { endingSession } from './data/identitySession';
import { part } from './lazy';

const SAPLogoutWebview = part('SAPLogoutWebview');

/**
 * Renders the hidden web page that ends the guest’s session at the identity provider. The page is
 * above all screens, because iOS stops a web page that another screen covers.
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
