import { useGetFacilities } from '@/records/facilities';
import type { OfPark } from '@/records/parks';

/**
 * Returns whether the park has information about arriving, waste, pets and so on. It is false until
 * the facilities are loaded.
 */
export function useGoodToKnowItems({ parkCode }: OfPark) {
  const { data } = useGetFacilities({ parkCodeOverride: parkCode });
  return {
    hasGoodToKnowItems: data?.some(({ categories }) => categories?.includes('goodToKnow')) ?? false,
  };
}
