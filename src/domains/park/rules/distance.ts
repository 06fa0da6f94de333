import { metresBetween } from '@/core/distance';

interface Place {
  latitude?: number | null;
  longitude?: number | null;
}

const isKnown = (place?: Place | null): place is { latitude: number; longitude: number } =>
  Boolean(place?.latitude && place.longitude);

/**
 * Returns the distance as the crow flies, like "12 km". The text is empty if coordinates are
 * missing. The service can report missing coordinates as 0.
 */
export const getDistanceText = (from?: Place | null, to?: Place | null) =>
  isKnown(from) && isKnown(to) ? `${Math.round(metresBetween(from, to) / 1000)} km` : '';
