import type { AttributionResult } from '@/platform/attribution/types';

const decode = (text: string) => {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
};

const readParameters = (link: string) =>
  (link.split('#')[0]?.split('?')[1] ?? '')
    .split('&')
    .filter(Boolean)
    .map(pair => pair.split('=', 2).map(decode) as [string, string?])
    .map(([name, value = '']) => [name, value]);

/**
 * Returns a simulated response of the attribution service, for testing a link. The real service
 * reports which link or banner has opened the app.
 */
export const toAttributionResult = (link: string): AttributionResult => ({
  deepLinkStatus: 'FOUND',
  data: {
    link,
    deep_link_value: link,
    ...Object.fromEntries(readParameters(link)),
    campaign: 'banner',
    media_source: 'demo',
  } as AttributionResult['data'],
});
