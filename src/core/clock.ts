/**
 * Returns the current time in milliseconds since 1970. Use this function instead of `Date.now`, so
 * that tests and React’s compiler find every use of the clock.
 */
export const now = () => Date.now();

export const getCurrentUnix = () => Math.floor(now() / 1000);
