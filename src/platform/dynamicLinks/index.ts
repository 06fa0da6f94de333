import { Linking } from 'react-native';
import type { DynamicLinks } from './types';

/** The system hands over the links of a host that the app is associated with. */
export const dynamicLinks: DynamicLinks = {
  async getInitial(host) {
    const url = await Linking.getInitialURL();
    return url?.startsWith(host) ? url : null;
  },
  onLink(host, listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => {
      if (url.startsWith(host)) listener(url);
    });
    return () => subscription.remove();
  },
};
