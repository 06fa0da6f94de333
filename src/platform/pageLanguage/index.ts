import type { SetPageLanguage } from './types';

/** Phones have no such setting. Screen readers use the system’s language there. */
export const setPageLanguage: SetPageLanguage = () => {};
