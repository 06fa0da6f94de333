import { createContext, type ReactNode, useContext, useEffect, useMemo, useState } from 'react';
import { READ_GUIDES_KEY } from '@/app/core/storageKeys';
import { storage } from '@/platform/storage';

export interface ReadGuide {
  id: string;
  /** Empty when it counts for every booking. */
  bookingReference: string;
}

const GuidesContext = createContext({
  /** None until the guest has read one. */
  readGuides: undefined as ReadGuide[] | undefined,
  setReadGuides: (_list: ReadGuide[]) => {},
});

export function GuideProvider({ children }: { children: ReactNode }) {
  const [readGuides, setReadGuides] = useState<ReadGuide[]>();
  useEffect(() => {
    if (readGuides) storage.set(READ_GUIDES_KEY, JSON.stringify(readGuides));
  }, [readGuides]);
  const value = useMemo(() => ({ readGuides, setReadGuides }), [readGuides]);
  return <GuidesContext.Provider value={value}>{children}</GuidesContext.Provider>;
}

export const useReadGuides = () => useContext(GuidesContext);
