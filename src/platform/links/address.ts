/** They run code, or reach into this phone's files and the insides of its apps. */
const refused = ['javascript', 'vbscript', 'data', 'blob', 'file', 'content', 'intent'];

/**
 * Addresses come from the services. A web page, a telephone number, a letter, another app: the phone knows who
 * opens it.
 */
export function isAllowedUrl(url: string) {
  const scheme = /^\s*([a-z][a-z\d+.-]*):/i.exec(url)?.[1]?.toLowerCase();
  return scheme !== undefined && !refused.includes(scheme);
}

/** Milliseconds in which an address opens once: the other app takes a moment to show. */
const REPEAT_WINDOW_MS = 1000;
let last = { url: '', at: Number.NEGATIVE_INFINITY };

/** Whether two quick taps ask for the same page, which a browser would show in two tabs. */
export function isOpening(url: string) {
  const at = performance.now();
  if (url === last.url && at - last.at < REPEAT_WINDOW_MS) return true;
  last = { url, at };
  return false;
}
