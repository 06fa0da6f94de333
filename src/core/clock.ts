/**
 * Returns the current time in milliseconds since 1970. Use this function instead of `Date.now`,
 * because React’s compiler would treat the time as a constant. The build turns the compiler off in
 * all files that import this module.
 */
export const now = () => Date.now();

export const getCurrentUnix = () => Math.floor(now() / 1000);
