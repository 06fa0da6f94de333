import { createContext, type ReactNode, useContext, useEffect, useMemo, useState } from 'react';
import { CONFIRMED_CAMPING_SPOTS } from '@/app/core/storageKeys';
import { storage } from '@/platform/storage';

const ConfirmedCampingSpotsContext = createContext({
  /** Bookings whose pitch the guest has confirmed on this device. */
  confirmedCampingSpots: undefined as string[] | undefined,
  setConfirmedCampingSpots: (_references: string[]) => {},
  confirmCampingSpot: (_reference: string) => {},
});

export function ConfirmedCampingSpotsProvider({ children }: { children: ReactNode }) {
  const [confirmedCampingSpots, setConfirmedCampingSpots] = useState<string[]>();
  const value = useMemo(
    () => ({
      confirmedCampingSpots,
      setConfirmedCampingSpots,
      confirmCampingSpot: (reference: string) =>
        setConfirmedCampingSpots((list = []) =>
          list.includes(reference) ? list : [...list, reference],
        ),
    }),
    [confirmedCampingSpots],
  );
  useEffect(() => {
    if (confirmedCampingSpots) {
      storage.set(CONFIRMED_CAMPING_SPOTS, JSON.stringify(confirmedCampingSpots));
    }
  }, [confirmedCampingSpots]);
  return (
    <ConfirmedCampingSpotsContext.Provider value={value}>
      {children}
    </ConfirmedCampingSpotsContext.Provider>
  );
}

export const useConfirmedCampingSpots = () => useContext(ConfirmedCampingSpotsContext);
