import { inSandbox, sandboxUrl, setting } from '@/platform/build';

/** Returns the URL of a file on the brand’s website. */
export const getSiteUrl = (path: string) =>
  inSandbox ? sandboxUrl(path) : `https://${setting('WEB_HOST')}${path}`;

/** Returns the URL of an image or video that the brand’s website stores for the app. */
export const getAppMediaUrl = (name: string) => getSiteUrl(`/-/media/Images/App/${name}`);
