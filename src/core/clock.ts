/**
 * Returns the current time in milliseconds since 1970. Use this function instead of `Date.now`: the
 * build turns React’s compiler off in files that import this module. The compiler would otherwise
 * treat the time as a constant.
 */
export const now = () => Date.now();

export const getCurrentUnix = () => Math.floor(now() / 1000);
