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

/** The phone has given its regions up. */
let isLost = false;

/** The system only takes the whole list, so one change has to wait for the other. */
let last: Promise<unknown> = Promise.resolve();

function change(next: (regions: LocationRegion[]) => LocationRegion[]) {
  const changing = last.then(async () => {
    const regions = await getRegions();
    const changed = next(regions);
    // Every new list tells again where the phone already is. A copy counts as new.
    if (changed.length === regions.length && changed.every(region => regions.includes(region)))
      return;
    if (changed.length > 0) await startGeofencingAsync(TASK, changed);
    else await stopGeofencingAsync(TASK);
    // Android takes them without a word while its location is off, and watches none.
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
    // Another change may have told them meanwhile: who is there already would arrive twice.
    else await change(regions => (isLost ? regions.map(region => ({ ...region })) : regions));
  },
  getRegisteredGeofences: async () =>
    (await getRegions()).map(({ identifier }) => identifier ?? '').filter(Boolean),
  listen(listener) {
    // Of a failure an iPhone tells an empty record, Android none.
    defineTask<{ eventType: GeofencingEventType; region?: LocationRegion }>(TASK, async event => {
      const id = event.data?.region?.identifier;
      if (event.error) isLost = true;
      if (event.error || !id) return;
      const isEntry = event.data.eventType === GeofencingEventType.Enter;
      await listener(isEntry ? 'onEnter' : 'onExit', id);
    });
  },
};
