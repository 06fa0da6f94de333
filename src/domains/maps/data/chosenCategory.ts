import { useMetrics } from '@/analytics/metrics';
import { MAP_SELECTED_CATEGORIES_KEY } from '@/core/storageKeys';
import { readTexts, useStoredState } from '@/core/storedState';
import { BASEMAP } from '../rules/search';
import type { ParkMapMetaData } from './mapMetaData';

/**
 * Returns the selected category of the map, and a function that selects another one. If the park
 * doesn't have the stored category, the default category is selected.
 */
export function useChosenCategory(categories: ParkMapMetaData['categories']) {
  const { logEvent } = useMetrics();
  const [[stored = BASEMAP], store] = useStoredState(MAP_SELECTED_CATEGORIES_KEY, readTexts);
  const chosen = categories?.some(category => category?.id === stored) ? stored : BASEMAP;
  /** Selects a category. If it is already selected, the default category is selected instead. */
  const choose = (category: string) => {
    logEvent('MapCategoryTap', { category: chosen });
    store([category === chosen ? BASEMAP : category]);
  };
  return [chosen, choose] as const;
}
