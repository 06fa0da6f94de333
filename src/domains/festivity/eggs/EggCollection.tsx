import { useEffect, useEffectEvent, useState } from 'react';
import { useMetrics } from '@/analytics/metrics';
import { useAtom } from '@/core/atom';
import { navigateAsync, openPopupOverlay } from '@/core/navigation';
import { useText } from '@/i18n/texts';
import { PopupContent } from '@/ui/popup/PopupContent';
import { useShake } from '../data/useShake';
import { easterStatusAtom, eggCollection, isCounted } from './hunt';

/** Delay between a shake and the popup that offers a new egg hunt, in milliseconds. */
const OFFER_DELAY_MS = 1500;

/**
 * Counts the Easter eggs that the guest finds. After the hunt, shaking the phone offers a new hunt.
 */
export function EggCollection() {
  const text = useText();
  const { logEvent } = useMetrics();
  const isFinished = useAtom(easterStatusAtom) === 'FINISHED';
  const [isShaken, setIsShaken] = useState(false);

  const count = useEffectEvent(() => {
    const { length } = eggCollection.get();
    logEvent('FestivityInteraction', { festivity_name: 'Easter', egg_count: length });
    if (length > 0) void navigateAsync('EggAddedOverlay');
  });
  useEffect(() => {
    isCounted.set(true);
    return eggCollection.subscribe(() => count());
  }, []);

  useShake({ onShake: isFinished ? () => setIsShaken(true) : undefined });
  const offer = useEffectEvent(() => {
    setIsShaken(false);
    openPopupOverlay(
      <PopupContent
        title={text('app.festivities.easter')}
        text={text('app.festivities.easter.again')}
        ctaText={text('app.festivities.easter.again.confirm')}
        onCTA={() => easterStatusAtom.set('IN_PROGRESS')}
        closeOnCTA
        showClose
      />,
    );
  });
  useEffect(() => {
    if (!isShaken) return;
    const timer = setTimeout(() => offer(), OFFER_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isShaken]);

  return null;
}
