/** URL schemes that the app never opens, because they could run code or open private files. */
const refused = ['javascript', 'vbscript', 'data', 'blob', 'file', 'content', 'intent'];

/**
 * Returns whether the app may open a URL that comes from a backend service. Web pages, phone
 * numbers, email addresses and other apps are allowed.
 */
export function isAllowedUrl(url: string) {
  const scheme = /^\s*([a-z][a-z\d+.-]*):/i.exec(url)?.[1]?.toLowerCase();
  return scheme !== undefined && !refused.includes(scheme);
}

/** Time in which a second tap on the same link is ignored, in milliseconds. */
const REPEAT_WINDOW_MS = 1000;
let last = { url: '', at: Number.NEGATIVE_INFINITY };

/**
 * Returns true if the same URL was opened less than a second ago. The caller then ignores the tap,
 * because a double tap would open two browser tabs.
 */
export function isOpening(url: string) {
  const at = performance.now();
  if (url === last.url && at - last.at < REPEAT_WINDOW_MS) return true;
  last = { url, at };
  return false;
}
