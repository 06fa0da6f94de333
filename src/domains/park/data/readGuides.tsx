import { createContext, type ReactNode, type SetStateAction, useContext, useMemo } from 'react';
import { READ_GUIDES_KEY } from '@/core/storageKeys';
import { readList, useStoredState } from '@/core/storedState';

export interface ReadGuide {
  id: string;
  /**
   * Reference of the booking for which the guide was read. An empty text means that it counts as
   * read for all bookings.
   */
  bookingReference: string;
}

const GuidesContext = createContext({
  readGuides: [] as ReadGuide[],
  setReadGuides: (_list: SetStateAction<ReadGuide[]>) => {},
});

export function GuideProvider({ children }: { children: ReactNode }) {
  const [readGuides, setReadGuides] = useStoredState(READ_GUIDES_KEY, readList<ReadGuide>);
  const value = useMemo(() => ({ readGuides, setReadGuides }), [readGuides, setReadGuides]);
  return <GuidesContext.Provider value={value}>{children}</GuidesContext.Provider>;
}

export const useReadGuides = () => useContext(GuidesContext);
