/**
 * The value of an address's query parameter: null without the parameter, empty for one without a
 * value or with one that can't be decoded.
 */
export function getParameterByName(name: string, address: string): string | null {
  const escaped = name.replace(/[[\]]/g, '\\$&');
  const match = new RegExp(`[?&]${escaped}(=([^&#]*)|&|#|$)`).exec(address);
  if (!match) return null;
  try {
    return decodeURIComponent((match[2] ?? '').replace(/\+/g, ' '));
  } catch {
    return '';
  }
}

/** "https://example.org:8080" of any address there. */
export const originOf = (address: string) => /^[a-z]+:\/\/[^/?#]+/i.exec(address)?.[0] ?? '';
