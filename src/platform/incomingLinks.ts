import { clearInitialURL, getLinkingURL } from 'expo-linking';
import { Linking } from 'react-native';

/**
 * The link that opened the app, once. React Native only knows the one that its code was started with:
 * none, where an iPhone had woken the app in the background before.
 */
export function takeInitialLink(isWanted: (url: string) => boolean) {
  const url = getLinkingURL();
  if (!url || !isWanted(url)) return null;
  clearInitialURL();
  return url;
}

/** The links that come while the app runs. The phone would keep each for the next start of its code. */
export function receiveLinks(isWanted: (url: string) => boolean, listener: (url: string) => void) {
  const subscription = Linking.addEventListener('url', ({ url }) => {
    if (!isWanted(url)) return;
    clearInitialURL();
    listener(url);
  });
  return () => subscription.remove();
}
