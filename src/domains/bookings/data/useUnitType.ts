import { useGetUnitTypes } from './parks';
import type { ReservationRecord } from './records';

/** The kind of house or pitch that a booking is for, once the park's are known. */
export function useUnitType({ parkCode, accommodationCode }: ReservationRecord = {}) {
  const { data, isPending } = useGetUnitTypes({ parkCode });
  return { unitType: data?.find(({ code }) => code && code === accommodationCode), isPending };
}
