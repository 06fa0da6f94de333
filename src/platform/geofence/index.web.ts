import { getConditions, onConditions } from '../simulatedDevice';
import { distance } from '../simulatedDevice/distance';
import { storage } from '../storage';
import type { GeofenceService, Region, Transition } from './types';

export type { Region, Transition } from './types';

/**
 * Storage key of the geofences. They are stored, because they have to survive a restart of the app,
 * as on a phone.
 */
const ENTRY = 'device/geofences';

const read = (): Region[] => JSON.parse(storage.get(ENTRY) ?? '[]');
const inside = new Set<string>();
let tell: (transition: Transition, id: string) => void = () => {};

let isWatching = true;

function look() {
  const { location, permissions } = getConditions();
  if (!location || permissions.backgroundLocation !== 'granted') isWatching = false;
  if (!location || !isWatching) return;
  for (const { id, lat, lng, radius } of read()) {
    const isInside = distance(location, { latitude: lat, longitude: lng }) <= radius;
    if (isInside === inside.has(id)) continue;
    if (isInside) inside.add(id);
    else inside.delete(id);
    tell(isInside ? 'onEnter' : 'onExit', id);
  }
}

function write(regions: Region[]) {
  isWatching = true;
  storage.set(ENTRY, JSON.stringify(regions));
  for (const id of inside) {
    if (!regions.some(region => region.id === id)) inside.delete(id);
  }
  look();
}

export const geofenceService: GeofenceService = {
  add: async region => write([...read().filter(({ id }) => id !== region.id), region]),
  remove: async id => write(read().filter(region => region.id !== id)),
  removeAll: async () => write([]),
  renew: async () => write(read()),
  getRegisteredGeofences: async () => read().map(({ id }) => id),
  listen(listener) {
    tell = listener;
    onConditions(look);
    look();
  },
};
