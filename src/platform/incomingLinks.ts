import { clearInitialURL, getLinkingURL } from 'expo-linking';
import { Linking } from 'react-native';

/**
 * Returns the link that opened the app, and forgets it. React Native’s `getInitialURL` would miss
 * the link if iOS had started the app in the background before.
 */
export function takeInitialLink(isWanted: (url: string) => boolean) {
  const url = getLinkingURL();
  if (!url || !isWanted(url)) return null;
  clearInitialURL();
  return url;
}

/**
 * Listens to links that are opened while the app runs. `clearInitialURL` prevents the same link
 * from opening again after a restart.
 */
export function receiveLinks(isWanted: (url: string) => boolean, listener: (url: string) => void) {
  const subscription = Linking.addEventListener('url', ({ url }) => {
    if (!isWanted(url)) return;
    clearInitialURL();
    listener(url);
  });
  return () => subscription.remove();
}
