import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useMetrics } from '@/analytics/metrics';
import type { ScreenKey } from '@/analytics/screens';

/**
 * Logs a screen view each time the screen gets the focus. Nothing is logged while one of the `ids`
 * is 0, which stands for an unknown id.
 */
export function useShopView(screen: ScreenKey, ids: number[]) {
  const { logScreenView } = useMetrics();
  const path = ids.join('/');
  useFocusEffect(
    useCallback(() => {
      const values = path.split('/').map(Number);
      if (values.every(Boolean)) logScreenView(screen, values);
    }, [logScreenView, screen, path]),
  );
}
