import { inSandbox, sandboxUrl, setting } from '@/platform/build';

/** Returns the URL of a file on the brand’s website. */
export const getSiteUrl = (path: string) =>
  inSandbox ? sandboxUrl(path) : `https://${setting('WEB_HOST')}${path}`;

/** Returns the URL of an image or video for the app. The brand’s website stores these files. */
export const getAppMediaUrl = (name: string) => getSiteUrl(`/-/media/Images/App/${name}`);
