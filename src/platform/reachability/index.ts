import NetInfo from '@react-native-community/netinfo';
import type { Reachability } from './types';

// Turns off the library’s reachability check, because it sends a request to Google every minute on
// iOS. The app doesn’t use the result.
NetInfo.configure({ reachabilityShouldRun: () => false });

export const reachability: Reachability = {
  isOnline: async () => (await NetInfo.fetch()).isConnected === true,
  onChange: listener => NetInfo.addEventListener(state => listener(state.isConnected === true)),
};
