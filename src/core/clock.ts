/**
 * Returns the current time in milliseconds since 1970. Use this function instead of `Date.now`.
 * React’s compiler skips the files that import this module, because it would treat the time as a
 * constant.
 */
export const now = () => Date.now();

export const getCurrentUnix = () => Math.floor(now() / 1000);
