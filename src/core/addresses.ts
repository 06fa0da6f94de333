/**
 * Returns the decoded value of a URL’s query parameter. Returns null if the parameter is missing,
 * and an empty text if it has no value or can’t be decoded.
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

/** Returns the scheme, host and port of a URL, such as "https://example.org:8080". */
export const originOf = (address: string) => /^[a-z]+:\/\/[^/?#]+/i.exec(address)?.[0] ?? '';
