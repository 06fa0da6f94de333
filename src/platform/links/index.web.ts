import { bundleId } from '../build';
import { openLink, receiveLinks, takeInitialLink } from '../simulatedDevice/links';
import { mayOpen } from './address';
import type { Links } from './types';

/** What every browser takes. */
const known = /^(https?|mailto|tel):/;

export const links: Links = {
  getInitial: async () => takeInitialLink('app'),
  onLink: listener => receiveLinks('app', listener),
  open(url) {
    if (url.startsWith(`${bundleId}://`)) openLink(url);
    else if (mayOpen(url)) window.open(url, '_blank', 'noopener');
  },
  canOpen: async url => known.test(url),
};
