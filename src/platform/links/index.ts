import { Linking } from 'react-native';
import { bundleId } from '../build';
import { awaitInitialLink } from '../initialLink';
import { isOpening, mayOpen } from './address';
import type { Links } from './types';

// Web links open the app as well; they come from services of their own.
const isOwn = (url: string) => url.startsWith(`${bundleId}://`);

const getInitialLink = awaitInitialLink();

export const links: Links = {
  getInitial: () => getInitialLink(isOwn),
  onLink(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => {
      if (isOwn(url)) listener(url);
    });
    return () => subscription.remove();
  },
  async open(url) {
    if (!mayOpen(url) || isOpening(url)) return;
    try {
      await Linking.openURL(url);
    } catch {
      // No app on this phone takes it.
    }
  },
  canOpen: async url => mayOpen(url) && Linking.canOpenURL(url),
};
