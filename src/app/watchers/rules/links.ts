/** What a link from outside asks the app to do. */
export type LinkRequest =
  | { kind: 'keyShare'; url: string }
  /** A camping guest has scanned the code of a pitch. */
  | { kind: 'pitch'; pitch: string }
  | null;

/** Written with or without hyphens, and with an ending in test versions. */
export const readDynamicLink = (url: string): LinkRequest =>
  url.replaceAll('-', '').includes('/sharedigitalkey') ? { kind: 'keyShare', url } : null;

const PITCH_PATH = 'ijn79s4b';
const KEY_SHARE_PATHS = ['sharedigitalkey', 'sharedigitalkey2'];

export function readAttributionLink(data: { link?: string; details?: string }): LinkRequest {
  const url = data.link ?? '';
  const path = url.split(/[?#]/)[0]?.split('/').at(-1) ?? '';
  if (KEY_SHARE_PATHS.includes(path)) return { kind: 'keyShare', url };
  // The second part names the pitch: "PKA-012".
  const pitch = data.details?.split('-')[1]?.replace(/^0+/, '');
  return path === PITCH_PATH && pitch ? { kind: 'pitch', pitch } : null;
}

/** The encrypted part of a key-share link. A plus sign in it is a plus sign. */
export function readLinkData(url: string): string | null {
  const data = /[?&]data=([^&#]*)/.exec(url)?.[1];
  try {
    return data ? decodeURIComponent(data) : null;
  } catch {
    return null;
  }
}
