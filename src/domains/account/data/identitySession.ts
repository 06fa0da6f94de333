import { createAtom } from '@/core/atom';
import { withTimeout } from '@/platform/withTimeout';

/** Milliseconds that the provider's page gets. */
const PROVIDER_PAGE_TIMEOUT_MS = 15_000;

/** How the page that ends the session tells its outcome; null while none has to end. */
export const endingSession = createAtom<((hasEnded: boolean) => void) | null>(null);

let ending: Promise<boolean> | undefined;

/**
 * Ends the session that the identity provider keeps in its cookie, out of sight and beside whatever
 * the guest does. False when that failed: the next sign-in then ends it before it begins.
 */
export function endIdentitySession() {
  const outcome = () => new Promise<boolean>(tell => endingSession.set(tell));
  ending ??= withTimeout(PROVIDER_PAGE_TIMEOUT_MS, outcome())
    .catch(() => false)
    .finally(() => {
      endingSession.set(null);
      ending = undefined;
    });
  return ending;
}
