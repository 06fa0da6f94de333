/**
 * Parts of a link to the operator’s link service. The link opens the app, or its store page if the
 * app isn’t installed. It contains all parameters, so that no request is needed to create it.
 */
interface LongLink {
  /** URL that the app opens. */
  link: string;
  /** Origin of the link service. */
  host: string;
  bundleId: string;
  iosAppId: string;
}

export const buildLongLink = ({ link, host, bundleId, iosAppId }: LongLink) =>
  `${host}/?link=${encodeURIComponent(link)}` +
  // Package name on Android, bundle id and store id on iOS. `efr=1` skips the service’s preview
  // page.
  `&apn=${bundleId}&ibi=${bundleId}&isi=${iosAppId}&efr=1`;

/**
 * Returns the URL that the app has to open: the `link` parameter of a long link, or the URL itself.
 */
export function readLongLink(url: string) {
  const link = /[?&]link=([^&#]*)/.exec(url)?.[1];
  try {
    return link ? decodeURIComponent(link) : url;
  } catch {
    return url;
  }
}
