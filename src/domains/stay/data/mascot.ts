import { inSandbox, sandboxUrl, setting } from '@/platform/build';

/** The address of a moving picture of the mascot. The brand's website keeps them. */
export function getMascotUrl(name: 'pimmo-party' | 'pimmo-walking') {
  const path = `/-/media/Images/App/${name}`;
  return inSandbox ? sandboxUrl(path) : `https://${setting('WEB_HOST')}${path}`;
}
