import type { UnitType } from '@/records/unitTypes';

const filled = <Item>(list?: Item[] | null) => (list?.length ? list : undefined);

/**
 * Returns the images, floor plans and features of an accommodation type. Empty lists become
 * undefined.
 */
export function getAccommodationContent(unitType?: UnitType) {
  const images = filled(unitType?.images);
  const indoorMaps = filled(unitType?.indoorMaps);
  const featureGroups = filled(unitType?.featureGroups);
  return {
    images,
    indoorMaps,
    featureGroups,
    hasAny: Boolean(images || indoorMaps || featureGroups),
  };
}
