import {
  GeofencingEventType,
  hasServicesEnabledAsync,
  type LocationRegion,
  startGeofencingAsync,
  stopGeofencingAsync,
} from 'expo-location';
import { defineTask, getTaskOptionsAsync, isTaskRegisteredAsync } from 'expo-task-manager';
import { permissions } from '../permissions';
import type { GeofenceService } from './types';

export type { Region, Transition } from './types';

const TASK = 'OnGeofenceEvent';

async function getRegions() {
  if (!(await isTaskRegisteredAsync(TASK))) return [];
  const options = await getTaskOptionsAsync<{ regions?: LocationRegion[] } | null>(TASK);
  return options?.regions ?? [];
}

/** True when the system has stopped watching the geofences, although they are still registered. */
let isLost = false;

/**
 * Last change of the registered geofences. Each change waits for the previous one, because a change
 * reads the whole list of geofences and registers it again.
 */
let last: Promise<unknown> = Promise.resolve();

function change(next: (regions: LocationRegion[]) => LocationRegion[]) {
  const changing = last.then(async () => {
    const regions = await getRegions();
    const changed = next(regions);
    // Stops if `next` has returned the same objects. If the same geofences were registered again, a
    // phone inside a geofence would report its arrival twice.
    if (changed.length === regions.length && changed.every(region => regions.includes(region)))
      return;
    if (changed.length > 0) await startGeofencingAsync(TASK, changed);
    else await stopGeofencingAsync(TASK);
    // While location services are off, Android accepts the list but doesn’t watch the geofences.
    // `renew` has to register them again later.
    isLost = !(await hasServicesEnabledAsync());
  });
  last = changing.catch(() => {});
  return changing;
}

const others = (regions: LocationRegion[], id: string) =>
  regions.filter(({ identifier }) => identifier !== id);

export const geofenceService: GeofenceService = {
  add: ({ id, lat, lng, radius }) =>
    change(regions =>
      regions.some(({ identifier }) => identifier === id)
        ? regions
        : [...regions, { identifier: id, latitude: lat, longitude: lng, radius }],
    ),
  remove: id => change(regions => others(regions, id)),
  removeAll: () => change(() => []),
  async renew() {
    const isAllowed = (await permissions.check('backgroundLocation')) === 'granted';
    const canWatch = isAllowed && (await hasServicesEnabledAsync());
    if (!canWatch) isLost = true;
    // Registers the geofences again by passing copies to `change`, which ignores unchanged objects.
    // The callback reads `isLost` again, because an earlier change may have registered them.
    else await change(regions => (isLost ? regions.map(region => ({ ...region })) : regions));
  },
  getRegisteredGeofences: async () =>
    (await getRegions()).map(({ identifier }) => identifier ?? '').filter(Boolean),
  listen(listener) {
    // When there is an error, `event.data` is an empty object on iOS and null on Android.
    defineTask<{ eventType: GeofencingEventType; region?: LocationRegion }>(TASK, async event => {
      const id = event.data?.region?.identifier;
      if (event.error) isLost = true;
      if (event.error || !id) return;
      const isEntry = event.data.eventType === GeofencingEventType.Enter;
      await listener(isEntry ? 'onEnter' : 'onExit', id);
    });
  },
};
