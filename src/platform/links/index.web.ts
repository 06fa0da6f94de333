import { bundleId } from '../build';
import { openLink, receiveLinks, takeInitialLink } from '../simulatedDevice/links';
import { isOpening, mayOpen } from './address';
import type { Links } from './types';

export const links: Links = {
  getInitial: async () => takeInitialLink('app'),
  onLink: listener => receiveLinks('app', listener),
  open(url, ...expected) {
    if (url.startsWith(`${bundleId}://`)) openLink(url);
    else if (mayOpen(url, expected) && !isOpening(url)) window.open(url, '_blank', 'noopener');
  },
  canOpen: async url => mayOpen(url),
};
