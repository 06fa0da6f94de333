import { simulate } from '.';
import { listenersTo } from './listeners';

/**
 * Kind of a link: "app" begins with the app’s own URL scheme, "dynamic" is a web link that opens
 * the app, and "attribution" is a link that the attribution SDK reports, for example from a QR
 * code.
 */
type LinkKind = 'app' | 'dynamic' | 'attribution';

type Listener = (url: string) => void;
const listeners: Record<LinkKind, Set<Listener>> = {
  app: listenersTo('links'),
  dynamic: listenersTo('dynamic links'),
  attribution: listenersTo('attributed links'),
};

/** Passes a link to the app. Returns false if the app doesn’t listen to such links yet. */
export function openLink(url: string, kind: LinkKind = 'app') {
  for (const listener of [...listeners[kind]]) listener(url);
  return listeners[kind].size > 0;
}
simulate({ openLink });

// Receives links from other browser tabs, for example from the simulated payment page.
if (typeof window !== 'undefined') {
  new BroadcastChannel('links').onmessage = ({ data }) => openLink(data);
}

export function receiveLinks(kind: LinkKind, listener: Listener) {
  listeners[kind].add(listener);
  return () => void listeners[kind].delete(listener);
}

/**
 * Returns the link that started the app, and removes it from the browser’s address bar. The page’s
 * URL contains the link as `?link=…&kind=…`.
 */
export function takeInitialLink(kind: LinkKind) {
  const address = new URL(location.href);
  const link = address.searchParams.get('link');
  if (!link || (address.searchParams.get('kind') ?? 'app') !== kind) return null;
  address.searchParams.delete('link');
  address.searchParams.delete('kind');
  history.replaceState(history.state, '', address);
  return link;
}
