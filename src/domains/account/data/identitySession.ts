import { createAtom } from '@/core/atom';
import { withTimeout } from '@/platform/withTimeout';

/** Timeout for the identity provider’s page that ends the session, in milliseconds. */
const PROVIDER_PAGE_TIMEOUT_MS = 15_000;

/**
 * Function to call when the identity provider’s page has ended the guest’s session, or has failed
 * to end it. It is null while no session has to be ended.
 */
export const endingSession = createAtom<((hasEnded: boolean) => void) | null>(null);

let ending: Promise<boolean> | undefined;

/**
 * Ends the guest’s session at the identity provider in the background. Returns false if that has
 * failed. The next sign-in then ends the session first.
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
