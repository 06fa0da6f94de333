import { getRandomBytes } from 'expo-crypto';

/** Returns unpredictable random bytes, which are safe for secrets. */
export const randomBytes = (count: number) => getRandomBytes(count);
