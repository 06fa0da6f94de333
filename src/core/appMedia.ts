import { inSandbox, sandboxUrl, setting } from '@/platform/build';

/** The address of a file on the brand's website. */
export const getSiteUrl = (path: string) =>
  inSandbox ? sandboxUrl(path) : `https://${setting('WEB_HOST')}${path}`;

/** The address of a picture or film that the brand's website keeps for the app. */
export const getAppMediaUrl = (name: string) => getSiteUrl(`/-/media/Images/App/${name}`);
