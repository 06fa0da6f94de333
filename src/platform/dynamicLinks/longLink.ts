/**
 * Parts of a link to the operator’s link service. The link opens the app, or the store if the app
 * isn’t installed. The app creates it without a request, because the link itself contains all
 * parameters.
 */
interface LongLink {
  /** URL that the installed app has to open. */
  link: string;
  /** Origin of the link service. */
  host: string;
  bundleId: string;
  iosAppId: string;
}

export const buildLongLink = ({ link, host, bundleId, iosAppId }: LongLink) =>
  `${host}/?link=${encodeURIComponent(link)}` +
  // `apn` is the app’s id on Android, `ibi` its id on iOS, and `isi` its id in the App Store.
  // `efr=1` skips the link service’s preview page.
  `&apn=${bundleId}&ibi=${bundleId}&isi=${iosAppId}&efr=1`;

/**
 * Returns the URL in the parameter `link`, because that is what the app has to open. Returns the
 * whole URL if it has no such parameter.
 */
export function readLongLink(url: string) {
  const link = /[?&]link=([^&#]*)/.exec(url)?.[1];
  try {
    return link ? decodeURIComponent(link) : url;
  } catch {
    return url;
  }
}
