import {
  type ComponentType,
  createContext,
  createElement,
  type ReactNode,
  useContext,
} from 'react';

/**
 * Contexts through which the domains provide content for the component library, such as the banner
 * above the tab bar. Each context is empty until a domain provides its content.
 */

/** Banner above the tab bar with the next step of the stay, such as checking in. */
export const StickyBannerContext = createContext<{ bannerShown: boolean; component: ReactNode }>({
  bannerShown: false,
  component: null,
});
export const useStickyBanner = () => useContext(StickyBannerContext);

/** True while the tab bar shows the digital key. The bar then has a curve in its middle. */
export const KeyShownContext = createContext(false);
export const useKeyShown = () => useContext(KeyShownContext);

/**
 * Options for a hidden egg of the Easter egg hunt. The egg is on the right, above the top edge of
 * its parent. With `bottom`, the egg is inside its parent, at the lower edge.
 */
export interface EggProps {
  /** Probability that the egg is shown, from 0 to 1. */
  chance?: number;
  bottom?: boolean;
}
/**
 * Width that a parent keeps free at its right end for a hidden egg of the Easter egg hunt, in
 * points. The egg's image is 96 points wide.
 */
export const EGG_REACH = 106;
export const EggContext = createContext<ComponentType<EggProps> | null>(null);

export function Egg(props: EggProps) {
  const Filled = useContext(EggContext);
  return Filled && createElement(Filled, props);
}
