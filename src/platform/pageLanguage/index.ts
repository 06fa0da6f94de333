import type { SetPageLanguage } from './types';

/** Does nothing on phones, because screen readers use the system’s language there. */
export const setPageLanguage: SetPageLanguage = () => {};
