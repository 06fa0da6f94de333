import { bundleId } from '../build';
import { simulate } from '../simulatedDevice';
import type { Links } from './types';

const listeners = new Set<(url: string) => void>();
const deliver = (url: string) => {
  for (const listener of [...listeners]) listener(url);
};
const outside = /^(https?|mailto|tel):/;

simulate({ openLink: deliver });

export const links: Links = {
  /** `?link=…` in the page's address stands for the link that started the app. */
  getInitial: async () => new URLSearchParams(location.search).get('link'),
  onLink(listener) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  async open(url) {
    if (url.startsWith(`${bundleId}://`)) deliver(url);
    else if (outside.test(url)) window.open(url, '_blank', 'noopener');
    else throw new Error('Nothing on this device opens that address');
  },
  canOpen: async url => outside.test(url),
};
