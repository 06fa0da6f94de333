import { bundleId } from '@/platform/build';

export type BrandCode = 'TVK' | 'ORX';

/** The installation decides: one brand's app never turns into the other's. */
export const brand: BrandCode = bundleId.includes('orlimont') ? 'ORX' : 'TVK';

/** The second brand's value where there is one, else the main brand's. */
export function selectFor<T>(code: BrandCode, values: { TVK: T; ORX?: T | null }): T {
  return (code === 'ORX' && values.ORX) || values.TVK;
}
