import type { POI, POIActivity, POIDate } from '../data/poi';

/** The categories in the order in which the places name them first. */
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
  /** Only events of their own have one. */
  website?: string | null;
  /** Of the place, for one that is held there. */
  address?: POI['address'];
}

/** An event of its own, or one that is held at one of the places. */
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
