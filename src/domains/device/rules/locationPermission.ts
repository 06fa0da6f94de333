import type { PermissionAnswer } from '@/platform/permissions';

export type LocationPermissionLevel = 'none' | 'whenInUse' | 'always' | 'blocked';

interface Answers {
  background: PermissionAnswer;
  fine: PermissionAnswer;
}

/**
 * Returns the level of the location permission. An approximate location counts as "none" or
 * "blocked", because the app can’t use it.
 */
export function getLocationLevel({ background, fine }: Answers): LocationPermissionLevel {
  if (background === 'granted') return 'always';
  if (fine === 'granted') return 'whenInUse';
  return fine === 'blocked' ? 'blocked' : 'none';
}

/**
 * Returns the value for the location permission in analytics. Never change these values, because
 * existing reports use them.
 */
export function getLocationProperty({
  isAndroid,
  background,
  fine,
  coarse,
  isEnabled,
}: Answers & { isAndroid: boolean; coarse: PermissionAnswer; isEnabled: boolean }) {
  if (background === 'granted') return 'always';
  if (fine === 'granted') return isAndroid ? 'fine_permission' : 'when_in_use';
  if (isAndroid && coarse === 'granted') return 'coarse_permission';
  if (!isAndroid && (fine === 'blocked' || fine === 'denied')) return fine;
  return isEnabled ? 'none' : 'location_services_disabled';
}

/**
 * Returns the level of the location permission that the app needs. The check-in on arrival needs a
 * higher level than the park’s interactive map.
 */
export function getRequiredLevel(checksInOnArrival: boolean, hasInteractiveMap: boolean) {
  if (checksInOnArrival) return 'always';
  return hasInteractiveMap ? 'whenInUse' : 'none';
}

export const isEnough = (
  required: ReturnType<typeof getRequiredLevel>,
  current: LocationPermissionLevel | undefined,
) =>
  required === 'none' ||
  current === 'always' ||
  (required === 'whenInUse' && current === 'whenInUse');

/**
 * State of a feature that uses the location: "neutral" before the guest has decided, then
 * "positive" if the permission is enough, otherwise "negative".
 */
export type Usage = 'neutral' | 'positive' | 'negative';

const never = 'app.profile.locationServices.overlay.titles.canWeUseLocation.never';
const change = 'app.profile.locationServices.overlay.cta.change';
const usages = {
  none: {
    title: never,
    action: 'app.profile.locationServices.overlay.cta.set',
    map: 'neutral',
    checkIn: 'neutral',
  },
  whenInUse: {
    title: 'app.profile.locationServices.overlay.titles.canWeUseLocation.whenInUse',
    action: change,
    map: 'positive',
    checkIn: 'negative',
  },
  always: {
    title: 'app.profile.locationServices.overlay.titles.canWeUseLocation.always',
    action: change,
    map: 'positive',
    checkIn: 'positive',
  },
  blocked: { title: never, action: change, map: 'negative', checkIn: 'negative' },
} as const;

/**
 * Returns the texts that explain a permission level, and whether the map and the check-in can use
 * the location.
 */
export const getUsage = (level: LocationPermissionLevel = 'none') => usages[level];
