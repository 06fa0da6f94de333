import { useState } from 'react';
import { useMetrics } from '@/analytics/metrics';
import {
  failureText,
  isUnconfirmed,
  useAuthorizedMutation_EXCEPTION_NOT_AUTHORIZED,
} from '@/data/failures';
import { useText } from '@/i18n/texts';
import { useSubmission } from '@/ui/booking/useSubmission';
import type { requestOf } from '../rules/request';
import { useSendWish } from './sendWish';

const christmas = { festivity_name: 'Christmas' };

interface WishOrder {
  request: ReturnType<typeof requestOf>;
  /** Names. */
  forWho: string[];
  onHung(): void;
}

/** Sends a wish, and tells the guest and the operator what has become of that. */
export function useWishOrder() {
  const { logEvent } = useMetrics();
  const { mutate } = useSendWish();
  const text = useText();
  const { isBusy, submitOnce } = useSubmission(
    text('app.festivities.christmas.wishingTree.makeAWish.title'),
  );
  const [isRefused, setIsRefused] = useState(false);

  const report = (failure: unknown): never => {
    const reason = failure instanceof Error ? failure.message : undefined;
    if (failureText(failure) !== useAuthorizedMutation_EXCEPTION_NOT_AUTHORIZED) {
      logEvent('FestivityWishCompleteError', { ...christmas, reason });
    }
    setIsRefused(reason !== undefined && !isUnconfirmed(failure));
    throw failure;
  };

  return {
    isBusy,
    /** The service would refuse the same wish again, until the guest has changed something. */
    isRefused,
    onChange: () => setIsRefused(false),
    send: ({ request, forWho, onHung }: WishOrder) =>
      submitOnce({
        key: `wish for ${request.bookingReference}`,
        send: () => mutate(request).then(() => ({ status: true }), report),
        onAccepted() {
          const companions = forWho.filter(name => name !== request.mainTenant);
          logEvent('FestivityWishComplete', {
            ...christmas,
            mainTenant: companions.length < forWho.length,
            companions: companions.length,
          });
          onHung();
        },
        refused: 'app.general.oopsTitle',
        failed: 'app.general.oopsTitle',
      }),
  };
}
