/** Action that a link requests. Null for a link that the app doesn't handle. */
export type LinkRequest =
  | { kind: 'keyShare'; url: string }
  /** Checks the guest in at the pitch whose QR code was scanned. */
  | { kind: 'pitch'; pitch: string }
  | null;

/**
 * Recognises the link to a shared key. Its path can contain hyphens, and test versions of the app
 * add a suffix.
 */
export const readDynamicLink = (url: string): LinkRequest =>
  url.replaceAll('-', '').includes('/sharedigitalkey') ? { kind: 'keyShare', url } : null;

const PITCH_PATH = 'ijn79s4b';
const KEY_SHARE_PATHS = ['sharedigitalkey', 'sharedigitalkey2'];

export function readAttributionLink(data: { link?: string; details?: string }): LinkRequest {
  const url = data.link ?? '';
  const path = url.split(/[?#]/)[0]?.split('/').at(-1) ?? '';
  if (KEY_SHARE_PATHS.includes(path)) return { kind: 'keyShare', url };
  // The second part of `details` is the pitch number: "PKA-012" is pitch 12 at park PKA.
  const pitch = data.details?.split('-')[1]?.replace(/^0+/, '');
  return path === PITCH_PATH && pitch ? { kind: 'pitch', pitch } : null;
}

/**
 * Returns the encrypted data from the link to a shared key. It keeps each "+", which
 * `URLSearchParams` would turn into a space.
 */
export function readLinkData(url: string): string | null {
  const data = /[?&]data=([^&#]*)/.exec(url)?.[1];
  try {
    return data ? decodeURIComponent(data) : null;
  } catch {
    return null;
  }
}
