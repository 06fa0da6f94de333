import { useGetFacilities } from '@/records/facilities';

/** Has the park anything to tell of arriving, waste, pets? False until its facilities are there. */
export function useGoodToKnowItems(parkCodeOverride?: string | null) {
  const { data } = useGetFacilities({ parkCodeOverride });
  return {
    hasGoodToKnowItems: data?.some(({ categories }) => categories?.includes('goodToKnow')) ?? false,
  };
}
