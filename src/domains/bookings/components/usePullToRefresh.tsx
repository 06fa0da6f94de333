import { Platform, RefreshControl } from 'react-native';
import { useMetrics } from '@/analytics/metrics';
import { useGetReservations } from '@/records/reservations';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { useRefreshTimeout } from '../data/useRefreshTimeout';

/** Points from the top at which the spinner stands. On iOS the brand's loader stands there instead. */
const SPINNER_OFFSET = Platform.OS === 'ios' ? -808 : 12;

/** The control that loads the list of bookings again when it is pulled down. */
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
