import { useEffect } from 'react';
import { useMetrics } from '@/analytics/metrics';
import { useCulture } from '@/i18n/CultureProvider';

interface Content {
  type: 'Facility' | 'POI' | 'POI event' | 'FoodAndDrinks' | 'Food And Drinks';
  id?: string | null;
  name?: string | null;
  parkCode?: string;
}

/** Tells once of each record that shows, and again in another language. */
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

/** A text as short as this was forgotten. */
export const isMissing = (description?: string | null) => (description?.length ?? 0) < 5;
