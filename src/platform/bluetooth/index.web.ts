import { getConditions, setConditions } from '../simulatedDevice';
import type { Bluetooth } from './types';

export type { BluetoothState } from './types';

export const bluetooth: Bluetooth = {
  async getState() {
    if (getConditions().permissions.bluetooth !== 'granted') return 'Unauthorized';
    return getConditions().bluetooth ? 'PoweredOn' : 'PoweredOff';
  },
  requestEnable: async () => setConditions({ bluetooth: true }),
};
