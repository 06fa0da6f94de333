import { inSandbox, sandboxUrl, setting } from '@/platform/build';

/** The address of a picture or film that the brand's website keeps for the app. */
export function getAppMediaUrl(name: string) {
  const path = `/-/media/Images/App/${name}`;
  return inSandbox ? sandboxUrl(path) : `https://${setting('WEB_HOST')}${path}`;
}
