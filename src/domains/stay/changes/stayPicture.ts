import { useGetPark } from '@/records/park';
import { useGetUnitTypes } from '@/records/unitTypes';

/** Returns an image of the accommodation, or of its park if there is none. */
export function useStayPicture(parkCode: string, accommodationCode: string) {
  const { data: unitTypes } = useGetUnitTypes({ parkCode });
  const { data: park } = useGetPark({ parkCodeOverride: parkCode });
  const unitType = unitTypes?.find(({ code }) => code && code === accommodationCode);
  return unitType?.images?.[0] ?? park?.images?.[0] ?? undefined;
}
