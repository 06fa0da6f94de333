import type { Facility } from '@/records/facilities';

const byName = (a: Facility, b: Facility) => {
  if (!a.name || !b.name) return Number(!a.name) - Number(!b.name);
  return Number(a.name > b.name) - Number(a.name < b.name);
};

/** Those of one category. Their order is the same in every language: capitals first, no name last. */
export const getFacilitiesOf = (category: string, facilities: Facility[]) =>
  facilities.filter(({ categories }) => categories?.includes(category)).sort(byName);
