const webPage = ['http', 'https'];

/** Addresses come from the services and from links. One of another kind opens only where its caller expects that. */
export function mayOpen(url: string, expected: readonly string[] = []) {
  const scheme = /^\s*([a-z][a-z\d+.-]*):/i.exec(url)?.[1]?.toLowerCase();
  return scheme !== undefined && [...webPage, ...expected].includes(scheme);
}
