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
  /** Names of the people for whom the guest makes the wish. */
  forWho: string[];
  onHung(): void;
}

/** Returns the state of the form and a function that sends the wish and logs the result. */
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
    /** True after the service has rejected the wish, until the guest changes something. */
    isRefused,
    onChange: () => setIsRefused(false),
    send: ({ request, forWho, onHung }: WishOrder) =>
      submitOnce({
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
