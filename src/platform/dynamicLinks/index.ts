import { Linking } from 'react-native';
import { awaitInitialLink } from '../initialLink';
import { readLongLink } from './longLink';
import type { DynamicLinks } from './types';

export { buildLongLink } from './longLink';

const getInitialLink = awaitInitialLink();

/** The system hands over the links of a host that the app is associated with. */
export const dynamicLinks: DynamicLinks = {
  async getInitial(host) {
    const url = await getInitialLink(it => it.startsWith(host));
    return url && readLongLink(url);
  },
  onLink(host, listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => {
      if (url.startsWith(host)) listener(readLongLink(url));
    });
    return () => subscription.remove();
  },
};
