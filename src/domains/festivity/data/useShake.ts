import { useEffect } from 'react';
import { onShake as listen } from '@/platform/shake';

/** Calls `onShake` when the phone is shaken. Without it, the sensor is off. */
export function useShake({ onShake }: { onShake?: () => void }) {
  useEffect(() => (onShake ? listen(onShake) : undefined), [onShake]);
}
