import type { SetPageLanguage } from './types';

/** A phone takes every text for one in its own language. */
export const setPageLanguage: SetPageLanguage = () => {};
