import { useEffect } from 'react';
import { useMetrics } from '@/analytics/metrics';
import { useCulture } from '@/i18n/CultureProvider';

interface Content {
  type: 'Facility' | 'POI' | 'POI event' | 'FoodAndDrinks' | 'Food And Drinks';
  id?: string | null;
  name?: string | null;
  parkCode?: string;
}

/** Logs `event` when `isDue` becomes true, and again when the item or the language changes. */
export function useContentEvent(
  event: 'ShowActivity' | 'MissingContent',
  isDue: boolean,
  { type, id, name, parkCode }: Content,
) {
  const { logEvent } = useMetrics();
  const { cultureCode } = useCulture();
  useEffect(() => {
    if (isDue) logEvent(event, { type, id, name, culture: cultureCode, park_code: parkCode });
  }, [logEvent, event, isDue, type, id, name, cultureCode, parkCode]);
}

/**
 * Returns whether a description is missing. A text with fewer than five characters is only a
 * placeholder.
 */
export const isMissing = (description?: string | null) => (description?.length ?? 0) < 5;
