import { sandboxUrl, version } from '../build';
import type { GetStoreVersion } from './types';

/** Returns the store version that the sandbox simulates, or else the version of this build. */
export const getStoreVersion: GetStoreVersion = async () => {
  const answer = await fetch(sandboxUrl('/sandbox/config'));
  if (!answer.ok) throw new Error(`The sandbox answered ${answer.status}`);
  return String((await answer.json()).store_version ?? version);
};
