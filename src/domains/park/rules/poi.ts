import type { POI, POIActivity, POIDate } from '../data/poi';

/** Returns each category of the places once, in the order in which the categories first appear. */
export const getPoiCategories = (pois: readonly POI[]) => [
  ...new Set(pois.flatMap(({ categories }) => categories ?? []).filter(Boolean)),
];

export const getPoisOf = (category: string, pois: readonly POI[]) =>
  pois.filter(({ categories }) => categories?.includes(category));

interface PoiEvent {
  id: string;
  name?: string | null;
  description?: string | null;
  dates: readonly POIDate[];
  image?: string | null;
  /** Website of the event. An event that is listed as an activity of a place has none. */
  website?: string | null;
  /** Address of the place where the event happens. */
  address?: POI['address'];
}

/**
 * Returns the event with this id. The service lists some events separately, and others as
 * activities of a place.
 */
export function findEvent(pois: readonly POI[], id: string): PoiEvent | undefined {
  const event = pois.find(poi => poi.isEvent && poi.id === id);
  const isMeant = (activity: POIActivity) => activity.id === id;
  const place = pois.find(({ activities }) => activities?.some(isMeant));
  const activity = place?.activities?.find(isMeant);
  if (!event && !activity) return undefined;
  return {
    id,
    name: activity?.name ?? event?.name,
    description: activity?.description ?? event?.description,
    dates: event?.dates ?? activity?.dates ?? [],
    image: activity?.media?.[0] ?? event?.media,
    website: event?.website,
    address: event?.address ?? place?.address,
  };
}
