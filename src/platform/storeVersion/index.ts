import { Platform } from 'react-native';
import type { GetStoreVersion } from './types';

async function ask(address: string) {
  const answer = await fetch(address);
  if (!answer.ok) throw new Error(`The store answered ${answer.status}`);
  return answer;
}

export const getStoreVersion: GetStoreVersion = async ({ iosAppId, android }) => {
  if (Platform.OS === 'ios') {
    const answer = await ask(`https://itunes.apple.com/lookup?id=${iosAppId}`);
    return String((await answer.json()).results?.[0]?.version ?? '');
  }
  // Reads the version from the HTML of the store page, because Google Play has no API for it.
  const page = await (await ask(`${android}&hl=en`)).text();
  return /\[\[\["(\d+(?:\.\d+)+)"\]\]/.exec(page)?.[1] ?? '';
};
