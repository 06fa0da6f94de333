import { useGetFacilities } from '@/records/facilities';
import type { OfPark } from '@/records/parks';

/** Has the park anything to tell of arriving, waste, pets? False until its facilities are there. */
export function useGoodToKnowItems({ parkCode }: OfPark) {
  const { data } = useGetFacilities({ parkCodeOverride: parkCode });
  return {
    hasGoodToKnowItems: data?.some(({ categories }) => categories?.includes('goodToKnow')) ?? false,
  };
}
