import { Linking } from 'react-native';
import { readLongLink } from './longLink';
import type { DynamicLinks } from './types';

export { buildLongLink } from './longLink';

/** The system hands over the links of a host that the app is associated with. */
export const dynamicLinks: DynamicLinks = {
  async getInitial(host) {
    const url = await Linking.getInitialURL();
    return url?.startsWith(host) ? readLongLink(url) : null;
  },
  onLink(host, listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => {
      if (url.startsWith(host)) listener(readLongLink(url));
    });
    return () => subscription.remove();
  },
};
