/**
 * A web link that the operator's link service opens in the app, or else in the store. It carries all
 * that the service needs, so that no request has to be made for it.
 */
interface LongLink {
  /** Where it leads in the app. */
  link: string;
  /** The service's own address, which begins it. */
  host: string;
  bundleId: string;
  iosAppId: string;
}

export const buildLongLink = ({ link, host, bundleId, iosAppId }: LongLink) =>
  `${host}/?link=${encodeURIComponent(link)}` +
  // Package on Android, bundle and store id on iOS, and no page in between.
  `&apn=${bundleId}&ibi=${bundleId}&isi=${iosAppId}&efr=1`;

/** What a link stands for: itself, unless it is a long one. */
export function readLongLink(url: string) {
  const link = /[?&]link=([^&#]*)/.exec(url)?.[1];
  try {
    return link ? decodeURIComponent(link) : url;
  } catch {
    return url;
  }
}
