import { useSyncExternalStore } from 'react';
import { brand } from '@/core/brand';
import { type ThemeName, themes } from '../theme/themes';

/**
 * Returns a URL such as `?gallery=buttons&sample=Types#TVK%20-%20Dark`. The theme is in the hash,
 * so that it can change without reloading the page.
 */
export const pageAddress = (family: string, theme: ThemeName, sample?: string) =>
  `${location.pathname}?${new URLSearchParams({ gallery: family, ...(sample && { sample }) })}#${theme}`;

const subscribe = (changed: () => void) => {
  window.addEventListener('hashchange', changed);
  return () => window.removeEventListener('hashchange', changed);
};

export function useThemeName() {
  const name = useSyncExternalStore(subscribe, () => decodeURIComponent(location.hash.slice(1)));
  return name in themes ? (name as ThemeName) : (`${brand} - Light` as const);
}
