import { openLink, receiveLinks, takeInitialLink } from '../simulatedDevice/links';
import type { StartAttribution } from './types';

export const startAttribution: StartAttribution = (_, listener) => {
  const stop = receiveLinks('attribution', link => {
    const details = new URL(link).searchParams.get('details') ?? undefined;
    listener({ deepLinkStatus: 'FOUND', data: { link, details } });
  });
  const initial = takeInitialLink('attribution');
  if (initial) openLink(initial, 'attribution');
  return stop;
};
