import { Linking } from 'react-native';
import { readLongLink } from './longLink';
import type { DynamicLinks } from './types';

export { buildLongLink } from './longLink';

/** Came while the app was starting, when nobody listened yet: an iPhone tells of it once. */
let early = '';
const starting = Linking.addEventListener('url', ({ url }) => {
  early = url;
});

/** The system hands over the links of a host that the app is associated with. */
export const dynamicLinks: DynamicLinks = {
  async getInitial(host) {
    starting.remove();
    const newest = early;
    early = '';
    const urls = [newest, await Linking.getInitialURL()];
    const url = urls.find(it => it?.startsWith(host));
    return url ? readLongLink(url) : null;
  },
  onLink(host, listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => {
      if (url.startsWith(host)) listener(readLongLink(url));
    });
    return () => subscription.remove();
  },
};
