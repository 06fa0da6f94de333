import { type ComponentProps, Suspense, useEffect, useEffectEvent } from 'react';
import { onShake } from '@/platform/shake';
import { useTestSettings } from '@/records/demo/testSettings';
import type { PopupConfig } from '@/ui/popup/PopupProvider';
import { part } from '../lazy';

const DebugShakePopup = part('DebugShakePopup');

interface Props extends ComponentProps<typeof DebugShakePopup> {
  /** The map's own host: the app's lies behind it. */
  popup: { openPopup(config: PopupConfig): void };
}

/** Once the debug menu has allowed it, a shake on the interactive map offers tools for it. */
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
