import { Linking } from 'react-native';
import type { Links } from './types';

export const links: Links = {
  getInitial: async () => (await Linking.getInitialURL()) ?? null,
  onLink(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
  open: async url => void (await Linking.openURL(url)),
  canOpen: url => Linking.canOpenURL(url),
};
