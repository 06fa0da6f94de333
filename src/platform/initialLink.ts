import { Linking } from 'react-native';
import { storage } from './storage';

/** Both phones would hand it to the app that was started anew once more. */
const USED = 'link_before_restart';
const used = storage.get(USED);
storage.remove(USED);

export async function keepInitialLink() {
  const url = await Linking.getInitialURL();
  if (url) storage.set(USED, url);
}
export const forgetInitialLink = () => storage.remove(USED);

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
    const initial = await Linking.getInitialURL();
    const urls = [newest, initial && initial !== used ? initial : ''];
    return urls.find(isWanted) ?? null;
  };
}
