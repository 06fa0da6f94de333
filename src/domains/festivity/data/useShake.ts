import { useEffect } from 'react';
import { onShake as listen } from '@/platform/shake';

/** While there is an `onShake`, every shake of the phone calls it. The sensor rests otherwise. */
export function useShake({ onShake }: { onShake?: () => void }) {
  useEffect(() => (onShake ? listen(onShake) : undefined), [onShake]);
}
