import { createContext, type ReactNode, useContext, useMemo, useState } from 'react';
import { MAP_SELECTED_MAP_TYPE_KEY } from './storageKeys';
import { useStoredState } from './storedState';

/**
 * Each park has two maps: "legacy" is a drawn image, and "interactive" can be moved and searched.
 */
export type MapType = 'legacy' | 'interactive';

const MapContext = createContext({
  selectedMapType: 'legacy' as MapType,
  /** True after the guest has chosen one of the two maps. */
  mapTypeIsSelected: false,
  setSelectedMapType: (_type: MapType) => {},
  /**
   * True while the interactive map is open on Android. The tabs behind the map then stop rendering.
   */
  mapOpened: false,
  setMapOpened: (_opened: boolean) => {},
});

const readType = (text: string | null): MapType | undefined =>
  text === 'legacy' || text === 'interactive' ? text : undefined;

export function MapProvider({ children }: { children: ReactNode }) {
  const [type, setSelectedMapType] = useStoredState(MAP_SELECTED_MAP_TYPE_KEY, readType);
  const [mapOpened, setMapOpened] = useState(false);
  const value = useMemo(
    () => ({
      selectedMapType: type || 'legacy',
      mapTypeIsSelected: Boolean(type),
      setSelectedMapType,
      mapOpened,
      setMapOpened,
    }),
    [type, setSelectedMapType, mapOpened],
  );
  return <MapContext.Provider value={value}>{children}</MapContext.Provider>;
}

export const useMapState = () => useContext(MapContext);
