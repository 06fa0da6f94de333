import { bundleId } from '../build';
import { openLink, receiveLinks, takeInitialLink } from '../simulatedDevice/links';
import type { Links } from './types';

const outside = /^(https?|mailto|tel):/;

export const links: Links = {
  getInitial: async () => takeInitialLink('app'),
  onLink: listener => receiveLinks('app', listener),
  open(url) {
    if (url.startsWith(`${bundleId}://`)) openLink(url);
    else if (outside.test(url)) window.open(url, '_blank', 'noopener');
  },
  canOpen: async url => outside.test(url),
};
