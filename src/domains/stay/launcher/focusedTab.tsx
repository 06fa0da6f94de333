import { createContext, type ReactNode, useContext, useState } from 'react';

const BottomTabsContext = createContext(0);
const BottomTabsContextUpdater = createContext((_index: number) => {});

/**
 * Provides the index of the selected tab. While the Key tab is hidden, the tabs after it have a
 * lower index.
 */
export function BottomTabsProvider({ children }: { children: ReactNode }) {
  const [index, setIndex] = useState(0);
  return (
    <BottomTabsContextUpdater.Provider value={setIndex}>
      <BottomTabsContext.Provider value={index}>{children}</BottomTabsContext.Provider>
    </BottomTabsContextUpdater.Provider>
  );
}

export const useFocusedTab = () => useContext(BottomTabsContext);
export const useSetFocusedTab = () => useContext(BottomTabsContextUpdater);
