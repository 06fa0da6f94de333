import { createContext, type ReactNode, useContext, useEffect } from 'react';
import { useMetrics } from '@/analytics/metrics';
import { brand } from '@/core/brand';
import { PARK_KEY } from '@/core/storageKeys';
import { useStoredState } from '@/core/storedState';
import { useUser } from '@/session/userContext';

/**
 * Park code of the second brand's only park, which the guest can't change. Null in the main brand's
 * app.
 */
const fixedPark = brand === 'ORX' ? 'ORX' : null;
const DEMO_PARK = 'PKA';

/** Park code of the selected park, or an empty text if no park is selected. */
export const ParkContext = createContext<string>(fixedPark ?? '');
export const ParkContextUpdater = createContext((_parkCode: string) => {});

const readPark = (text: string | null) => text ?? '';
const ignore = () => {};

export function ParkProvider({ children }: { children: ReactNode }) {
  const { setUserProperty } = useMetrics();
  const { demoMode } = useUser();
  const [stored, select] = useStoredState(PARK_KEY, demoMode ? () => DEMO_PARK : readPark);
  const parkCode = fixedPark ?? stored;
  useEffect(() => {
    if (!fixedPark) setUserProperty('park', parkCode);
  }, [parkCode, setUserProperty]);
  return (
    <ParkContextUpdater.Provider value={fixedPark ? ignore : select}>
      <ParkContext.Provider value={parkCode}>{children}</ParkContext.Provider>
    </ParkContextUpdater.Provider>
  );
}

export const useSelectPark = () => useContext(ParkContextUpdater);
