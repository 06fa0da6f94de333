import { receiveLinks, takeInitialLink } from '../simulatedDevice/links';
import type { DynamicLinks } from './types';

export const dynamicLinks: DynamicLinks = {
  getInitial: async () => takeInitialLink('dynamic'),
  onLink: (_, listener) => receiveLinks('dynamic', listener),
};
