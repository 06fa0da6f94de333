import { useEffect, useState } from 'react';
import type { LockState } from '../rules/keyScreenStatus';

/** Milliseconds after a door's answer in which the phone tries no other, and in which it shows. */
const REST = 2000;
const SHOWN = 4000;

/** What the last door answered, for as long as it shows. A new answer starts the times anew. */
export function useDoorResult() {
  const [result, setResult] = useState<{ lockState: LockState }>();
  const [isInTimeout, setIsInTimeout] = useState(false);

  useEffect(() => {
    if (!result) return;
    const rest = setTimeout(setIsInTimeout, REST, false);
    const shown = setTimeout(setResult, SHOWN, undefined);
    return () => {
      clearTimeout(rest);
      clearTimeout(shown);
    };
  }, [result]);

  return {
    lockState: result?.lockState,
    isInTimeout,
    showResult(lockState: LockState) {
      setIsInTimeout(true);
      setResult({ lockState });
    },
  };
}
