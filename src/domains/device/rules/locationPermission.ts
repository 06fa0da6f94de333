import type { PermissionAnswer } from '@/platform/permissions';

export type LocationPermissionLevel = 'none' | 'whenInUse' | 'always' | 'blocked';

interface Answers {
  background: PermissionAnswer;
  fine: PermissionAnswer;
}

/** A rough location alone counts as none: nothing in the app can do with it. */
export function getLocationLevel({ background, fine }: Answers): LocationPermissionLevel {
  if (background === 'granted') return 'always';
  if (fine === 'granted') return 'whenInUse';
  return fine === 'blocked' ? 'blocked' : 'none';
}

/** The same for analytics, in the words that it has always had. */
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

/** What the current booking, else the park, needs of the location. */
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

/** How a use of the location fares: it would be possible, it is, or it isn't. */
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

/** What the guest is told and offered, and what the app can do. */
export const getUsage = (level: LocationPermissionLevel = 'none') => usages[level];
