import { setting } from '@/platform/build';

const settings = {
  identity: 'IDENTITY_API_URL',
  booking: 'RESERVATION_API_URL',
  park: 'PARK_API_URL',
} as const;

/** Names of the backend services. */
export type ClientEndpoint = keyof typeof settings;

export function endpointUrl(endpoint: ClientEndpoint): string {
  const name = settings[endpoint];
  const url = name && setting(name);
  if (!url) throw new Error('Invalid endpoint');
  return url;
}
