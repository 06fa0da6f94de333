import { simulate } from '.';
import { listenersTo } from './listeners';

/** By which way a link reaches the phone: in the app's own scheme, or through one of two services. */
type LinkKind = 'app' | 'dynamic' | 'attribution';

type Listener = (url: string) => void;
const listeners: Record<LinkKind, Set<Listener>> = {
  app: listenersTo('links'),
  dynamic: listenersTo('dynamic links'),
  attribution: listenersTo('attributed links'),
};

/** False when the app does not listen yet. */
export function openLink(url: string, kind: LinkKind = 'app') {
  for (const listener of [...listeners[kind]]) listener(url);
  return listeners[kind].size > 0;
}
simulate({ openLink });

// A page in another tab leads back to the app, as one in the phone's browser does.
if (typeof window !== 'undefined') {
  new BroadcastChannel('links').onmessage = ({ data }) => openLink(data);
}

export function receiveLinks(kind: LinkKind, listener: Listener) {
  listeners[kind].add(listener);
  return () => void listeners[kind].delete(listener);
}

/** `?link=…&kind=…` in the page's address stands for the link that started the app, once. */
export function takeInitialLink(kind: LinkKind) {
  const address = new URL(location.href);
  const link = address.searchParams.get('link');
  if (!link || (address.searchParams.get('kind') ?? 'app') !== kind) return null;
  address.searchParams.delete('link');
  address.searchParams.delete('kind');
  history.replaceState(history.state, '', address);
  return link;
}
