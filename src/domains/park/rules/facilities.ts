import type { Facility } from '@/records/facilities';

const byName = (a: Facility, b: Facility) => {
  if (!a.name || !b.name) return Number(!a.name) - Number(!b.name);
  return Number(a.name > b.name) - Number(a.name < b.name);
};

/** Returns the facilities of a category, sorted by name. Facilities without a name come last. */
export const getFacilitiesOf = (category: string, facilities: Facility[]) =>
  facilities.filter(({ categories }) => categories?.includes(category)).sort(byName);
