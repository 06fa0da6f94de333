import { useQueryClient } from '@tanstack/react-query';
import { Suspense, useEffect } from 'react';
import { onShake } from '@/platform/shake';
import { useTestSettings } from '@/records/demo/testSettings';
import { useUser } from '@/session/userContext';
import { usePopup } from '@/ui/popup/PopupProvider';
import { part } from '../lazy';
import { dropAnswers } from './dropAnswers';

const ScenarioSimulator = part('ScenarioSimulator');

/** Opens the scenario simulator when the phone is shaken. It exists only in demo builds. */
export function useShakeScenarioSimulator() {
  const { demoMode } = useUser();
  const { demoReservationOverrides } = useTestSettings();
  const queryClient = useQueryClient();
  const { openPopup } = usePopup();

  useEffect(() => {
    if (demoMode) void dropAnswers(queryClient);
  }, [demoMode, demoReservationOverrides, queryClient]);

  useEffect(() => {
    if (!demoMode) return;
    const component = (
      <Suspense>
        <ScenarioSimulator />
      </Suspense>
    );
    return onShake(() => openPopup({ component }));
  }, [demoMode, openPopup]);
}
