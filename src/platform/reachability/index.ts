import NetInfo from '@react-native-community/netinfo';
import type { Reachability } from './types';

// On an iPhone the library would ask Google every minute, and every few seconds where a network leads
// nowhere, for an answer that nobody here reads.
NetInfo.configure({ reachabilityShouldRun: () => false });

export const reachability: Reachability = {
  isOnline: async () => (await NetInfo.fetch()).isConnected === true,
  onChange: listener => NetInfo.addEventListener(state => listener(state.isConnected === true)),
};
