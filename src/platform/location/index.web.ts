import { permissions } from '../permissions';
import { getConditions, onConditions } from '../simulatedDevice';
import { distance } from '../simulatedDevice/distance';
import { listenersTo } from '../simulatedDevice/listeners';
import type { Location, Position } from './types';

export type { Position } from './types';

/**
 * Returns the simulated position, or null without permission or while location services are off.
 */
function read(): Position | null {
  const { location, permissions } = getConditions();
  const isAllowed = [permissions.location, permissions.backgroundLocation].includes('granted');
  return location && isAllowed ? { ...location, accuracy: 8 } : null;
}

const watches = listenersTo('location');

export const location: Location = {
  isEnabled: async () => getConditions().location !== null,
  requestEnable: async () => permissions.openSettings(),
  async getPosition() {
    const position = read();
    if (!position) throw new Error('no position');
    return position;
  },
  watchPosition(metres, listener) {
    let last: Position | null = null;
    const look = () => {
      const position = read();
      if (!position || (last && distance(last, position) < metres)) return;
      last = position;
      listener(position);
    };
    look();
    watches.add(look);
    const stop = onConditions(look);
    return () => {
      watches.delete(look);
      stop();
    };
  },
};
