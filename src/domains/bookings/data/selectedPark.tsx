import { createContext, type ReactNode, useContext, useMemo, useState } from 'react';
import { useMetrics } from '@/app/analytics/metrics';
import { brand } from '@/app/core/brand';
import { PARK_KEY } from '@/app/core/storageKeys';
import { storage } from '@/platform/storage';

/** The second brand has one park, and nothing changes that. */
const fixedPark = brand === 'ORX' ? 'ORX' : null;

/** The code of the park that the guest looks at; empty while none is chosen. */
export const ParkContext = createContext<string>(fixedPark ?? '');
export const ParkContextUpdater = createContext((_parkCode: string) => {});

export function ParkProvider({ children }: { children: ReactNode }) {
  const { setUserProperty } = useMetrics();
  const [parkCode, setParkCode] = useState(fixedPark ?? '');
  const select = useMemo(
    () => (code: string) => {
      if (fixedPark) return;
      setParkCode(code);
      storage.set(PARK_KEY, code);
      setUserProperty('park', code);
    },
    [setUserProperty],
  );
  return (
    <ParkContextUpdater.Provider value={select}>
      <ParkContext.Provider value={parkCode}>{children}</ParkContext.Provider>
    </ParkContextUpdater.Provider>
  );
}

export const useSelectPark = () => useContext(ParkContextUpdater);
