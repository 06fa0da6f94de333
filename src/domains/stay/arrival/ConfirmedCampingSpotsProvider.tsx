import { createContext, type ReactNode, useContext, useMemo } from 'react';
import { CONFIRMED_CAMPING_SPOTS } from '@/core/storageKeys';
import { readTexts, useStoredState } from '@/core/storedState';

const ConfirmedCampingSpotsContext = createContext({
  /** References of the bookings whose pitch the guest has confirmed on this phone. */
  confirmedCampingSpots: [] as string[],
  confirmCampingSpot: (_reference: string) => {},
});

export function ConfirmedCampingSpotsProvider({ children }: { children: ReactNode }) {
  const [confirmedCampingSpots, change] = useStoredState(CONFIRMED_CAMPING_SPOTS, readTexts);
  const value = useMemo(
    () => ({
      confirmedCampingSpots,
      confirmCampingSpot: (reference: string) =>
        change(list => (list.includes(reference) ? list : [...list, reference])),
    }),
    [confirmedCampingSpots, change],
  );
  return (
    <ConfirmedCampingSpotsContext.Provider value={value}>
      {children}
    </ConfirmedCampingSpotsContext.Provider>
  );
}

export const useConfirmedCampingSpots = () => useContext(ConfirmedCampingSpotsContext);
