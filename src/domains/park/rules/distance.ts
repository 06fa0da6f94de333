import { metresBetween } from '@/core/distance';

interface Place {
  latitude?: number | null;
  longitude?: number | null;
}

const isKnown = (place?: Place | null): place is { latitude: number; longitude: number } =>
  Boolean(place?.latitude && place.longitude);

/** "12 km" as the crow flies. Nothing for a place that is not known, which the service may put at 0. */
export const getDistanceText = (from?: Place | null, to?: Place | null) =>
  isKnown(from) && isKnown(to) ? `${Math.round(metresBetween(from, to) / 1000)} km` : '';
