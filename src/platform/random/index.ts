import { getRandomBytes } from 'expo-crypto';

/** For secrets: nobody can tell what comes next. */
export const randomBytes = (count: number) => getRandomBytes(count);
