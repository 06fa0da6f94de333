import {
  type ComponentType,
  createContext,
  createElement,
  type ReactNode,
  useContext,
} from 'react';

/**
 * Places in the kit that belong to the domains. Each is empty until a provider further up fills it.
 */

/** The one banner that may stand above the tab bar. */
export const StickyBannerContext = createContext<{ bannerShown: boolean; component: ReactNode }>({
  bannerShown: false,
  component: null,
});
export const useStickyBanner = () => useContext(StickyBannerContext);

/** True while the digital key stands in the tab bar, which then bulges in its middle. */
export const KeyShownContext = createContext(false);
export const useKeyShown = () => useContext(KeyShownContext);

/** An Easter egg places itself at the top right of its host, or on the host's bottom edge. */
export interface EggProps {
  /** From 0 to 1: how often it is there at all. */
  chance?: number;
  bottom?: boolean;
}
/** Points from its host's right edge to the egg's left one. */
export const EGG_REACH = 120;
export const EggContext = createContext<ComponentType<EggProps> | null>(null);

export function Egg(props: EggProps) {
  const Filled = useContext(EggContext);
  return Filled && createElement(Filled, props);
}
