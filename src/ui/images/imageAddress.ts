import { setting } from '@/platform/build';

/**
 * Widths of the image sizes, in pixels. `cdnWidths` is for the image CDN, and `widths` is for all
 * other servers.
 */
const widths = { s: 80, m: 161, l: 320, xl: 640, xxl: 1280 };
const cdnWidths: typeof widths = { ...widths, xl: 800 };

export type WidthClass = keyof typeof widths;

/**
 * Adds the width in pixels to an image's URL, so that the server returns the image in this size.
 * Returns undefined if the URL is invalid.
 */
export function getImageUrlWithWidth(
  address: string | null | undefined,
  size?: WidthClass,
  cdnHost = setting('IMAGE_CDN_HOST'),
): string | undefined {
  if (!address) return undefined;
  if (!size) return address;
  const full = address.startsWith('http') ? address : `https://${address}`;
  if (!URL.canParse(full)) return undefined;
  const url = new URL(full);
  if (cdnHost && address.includes(cdnHost)) {
    url.searchParams.delete('t');
    url.searchParams.append('t', `w${cdnWidths[size] ?? cdnWidths.m}`);
  } else {
    url.searchParams.append('w', String(widths[size] ?? widths.m));
  }
  return url.href;
}
