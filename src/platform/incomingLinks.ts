import { clearInitialURL, getLinkingURL } from 'expo-linking';
import { Linking } from 'react-native';

/**
 * Returns the link that opened the app, and deletes it, so that it opens only once. React Native’s
 * `getInitialURL` would miss the link if iOS had already started the app in the background.
 */
export function takeInitialLink(isWanted: (url: string) => boolean) {
  const url = getLinkingURL();
  if (!url || !isWanted(url)) return null;
  clearInitialURL();
  return url;
}

/**
 * Listens to links that are opened while the app runs. `clearInitialURL` prevents a link from
 * opening again when the JavaScript code restarts.
 */
export function receiveLinks(isWanted: (url: string) => boolean, listener: (url: string) => void) {
  const subscription = Linking.addEventListener('url', ({ url }) => {
    if (!isWanted(url)) return;
    clearInitialURL();
    listener(url);
  });
  return () => subscription.remove();
}
