import { useMetrics } from '@/analytics/metrics';
import { MAP_SELECTED_CATEGORIES_KEY } from '@/core/storageKeys';
import { readTexts, useStoredState } from '@/core/storedState';
import { BASEMAP } from '../rules/search';
import type { ParkMapMetaData } from './mapMetaData';

/** The one category of places that the guest wants to see. A park that lacks it shows the usual. */
export function useChosenCategory(categories: ParkMapMetaData['categories']) {
  const { logEvent } = useMetrics();
  const [[stored = BASEMAP], store] = useStoredState(MAP_SELECTED_CATEGORIES_KEY, readTexts);
  const chosen = categories?.some(category => category?.id === stored) ? stored : BASEMAP;
  /** The chosen one again gives it up. */
  const choose = (category: string) => {
    logEvent('MapCategoryTap', { category: chosen });
    store([category === chosen ? BASEMAP : category]);
  };
  return [chosen, choose] as const;
}
