import { bundleId } from '../build';
import { openLink, receiveLinks, takeInitialLink } from '../simulatedDevice/links';
import { isAllowedUrl, isOpening } from './address';
import type { Links } from './types';

export const links: Links = {
  takeInitial: () => takeInitialLink('app'),
  onLink: listener => receiveLinks('app', listener),
  open(url) {
    if (url.startsWith(`${bundleId}://`)) openLink(url);
    else if (isAllowedUrl(url) && !isOpening(url)) window.open(url, '_blank', 'noopener');
  },
  canOpen: async url => isAllowedUrl(url),
};
