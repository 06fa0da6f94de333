import { useEffect } from 'react';
import { onShake as listen } from '@/platform/shake';

/**
 * Calls `onShake` when the phone is shaken. While `onShake` is undefined, the motion sensor is off.
 */
export function useShake({ onShake }: { onShake?: () => void }) {
  useEffect(() => (onShake ? listen(onShake) : undefined), [onShake]);
}
