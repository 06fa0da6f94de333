import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useMetrics } from '@/analytics/metrics';
import type { ScreenKey } from '@/analytics/screens';

/** Reports a screen of the shop each time the guest comes to it, once it is known what shows there. */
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
