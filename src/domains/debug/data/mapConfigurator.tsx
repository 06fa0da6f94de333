import { type ComponentProps, Suspense, useEffect, useEffectEvent } from 'react';
import { onShake } from '@/platform/shake';
import { useTestSettings } from '@/records/demo/testSettings';
import type { PopupConfig } from '@/ui/popup/PopupProvider';
import { part } from '../lazy';

const DebugShakePopup = part('DebugShakePopup');

interface Props extends ComponentProps<typeof DebugShakePopup> {
  /** Popup provider of the map. Popups of the app’s own provider would appear behind the map. */
  popup: { openPopup(config: PopupConfig): void };
}

/** Opens the map's debug tools when the phone is shaken, if they are enabled in the debug menu. */
export function useShakeMapConfigurator({ popup, ...tools }: Props) {
  const { enableMapShakeMenu } = useTestSettings();
  const open = useEffectEvent(() =>
    popup.openPopup({
      component: (
        <Suspense>
          <DebugShakePopup {...tools} />
        </Suspense>
      ),
    }),
  );
  useEffect(() => (enableMapShakeMenu ? onShake(() => open()) : undefined), [enableMapShakeMenu]);
}
