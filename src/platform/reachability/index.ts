import NetInfo from '@react-native-community/netinfo';
import type { Reachability } from './types';

export const reachability: Reachability = {
  isOnline: async () => (await NetInfo.fetch()).isConnected === true,
  onChange: listener => NetInfo.addEventListener(state => listener(state.isConnected === true)),
};
