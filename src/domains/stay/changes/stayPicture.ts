import { useGetPark } from '@/records/park';
import { useGetUnitTypes } from '@/records/unitTypes';

/** The accommodation where the guest stayed, or else its park. */
export function useStayPicture(parkCode: string, accommodationCode: string) {
  const { data: unitTypes } = useGetUnitTypes({ parkCode });
  const { data: park } = useGetPark({ parkCodeOverride: parkCode });
  const unitType = unitTypes?.find(({ code }) => code && code === accommodationCode);
  return unitType?.images?.[0] ?? park?.images?.[0] ?? undefined;
}
