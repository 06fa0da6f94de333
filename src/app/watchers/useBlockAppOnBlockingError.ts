import { useGetParks } from '@/domains/bookings';
import { guardParks } from './rules/guards';
import { useGuard } from './useGuard';

/** Stops the app while the park service gives no parks, and lets it go on when they are back. */
export function useBlockAppOnBlockingError() {
  const { data, isError, isFetched } = useGetParks({});
  const isBlocked = isFetched ? !data?.length : isError;
  useGuard(routes => guardParks(routes, isBlocked), isBlocked);
}
