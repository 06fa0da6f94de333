const webPage = ['http', 'https'];

/** Addresses come from the services and from links. One of another kind opens only where its caller expects that. */
export function mayOpen(url: string, expected: readonly string[] = []) {
  const scheme = /^\s*([a-z][a-z\d+.-]*):/i.exec(url)?.[1]?.toLowerCase();
  return scheme !== undefined && [...webPage, ...expected].includes(scheme);
}

/** Milliseconds in which an address opens once: the other app takes a moment to show. */
const ONCE = 1000;
let last = { url: '', at: Number.NEGATIVE_INFINITY };

/** Whether two quick taps ask for the same page, which a browser would show in two tabs. */
export function isOpening(url: string) {
  const at = performance.now();
  if (url === last.url && at - last.at < ONCE) return true;
  last = { url, at };
  return false;
}
