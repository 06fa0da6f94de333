import { getRandomBytes } from 'expo-crypto';

/** Returns random bytes that nobody can predict, so that they can be used for secrets. */
export const randomBytes = (count: number) => getRandomBytes(count);
