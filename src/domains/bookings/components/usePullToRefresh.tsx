import { Platform, RefreshControl } from 'react-native';
import { useMetrics } from '@/analytics/metrics';
import { useGetReservations } from '@/records/reservations';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { useRefreshTimeout } from '../data/useRefreshTimeout';

/**
 * Distance of the system's spinner from the top, in points. On iOS it is outside the screen,
 * because `PullDownLoader` replaces it.
 */
const SPINNER_OFFSET = Platform.OS === 'ios' ? -808 : 12;

/** Returns the control that reloads the bookings when the guest pulls the list down. */
export function usePullToRefresh({ enabled }: { enabled: boolean }) {
  const { colors } = useTheme();
  const { logEvent } = useMetrics();
  const { refetch, isRefetching } = useGetReservations();
  const { refresh, isRefreshing, isRefreshingConditional } = useRefreshTimeout();
  const pull = () => {
    if (!enabled) return;
    if (!isRefreshing) void refetch();
    refresh();
    logEvent('PullToRefresh', { data: 'bookings' });
  };
  return (
    <RefreshControl
      colors={[colors.primary]}
      tintColor={colors.primary}
      progressViewOffset={SPINNER_OFFSET}
      refreshing={isRefreshing || (isRefreshingConditional && isRefetching)}
      onRefresh={pull}
    />
  );
}
