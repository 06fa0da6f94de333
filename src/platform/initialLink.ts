import { Linking } from 'react-native';

/**
 * The link that opened the app, for whoever asks later. One that comes before somebody listens counts
 * as well: an iPhone tells of it once, and gives none at all if it had woken the app in the background.
 */
export function awaitInitialLink() {
  let early = '';
  const waiting = Linking.addEventListener('url', ({ url }) => {
    early = url;
  });
  return async (isWanted: (url: string) => boolean) => {
    waiting.remove();
    const newest = early;
    early = '';
    const urls = [newest, (await Linking.getInitialURL()) ?? ''];
    return urls.find(isWanted) ?? null;
  };
}
