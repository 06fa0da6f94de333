import { sandboxUrl, version } from '../build';
import type { GetStoreVersion } from './types';

/** Returns the version that the sandbox simulates, or the current one. */
export const getStoreVersion: GetStoreVersion = async () => {
  const answer = await fetch(sandboxUrl('/sandbox/config'));
  if (!answer.ok) throw new Error(`The sandbox answered ${answer.status}`);
  return String((await answer.json()).store_version ?? version);
};
