import type { UnitType } from '@/records/unitTypes';

const filled = <Item>(list?: Item[] | null) => (list?.length ? list : undefined);

/** What there is to show of an accommodation type. */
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
