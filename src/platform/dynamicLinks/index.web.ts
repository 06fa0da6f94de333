import { receiveLinks, takeInitialLink } from '../simulatedDevice/links';
import { readLongLink } from './longLink';
import type { DynamicLinks } from './types';

export { buildLongLink } from './longLink';

export const dynamicLinks: DynamicLinks = {
  takeInitial() {
    const url = takeInitialLink('dynamic');
    return url && readLongLink(url);
  },
  onLink: (_, listener) => receiveLinks('dynamic', url => listener(readLongLink(url))),
};
