import type { SetPageLanguage } from './types';

export const setPageLanguage: SetPageLanguage = languageCode => {
  document.documentElement.lang = languageCode;
};
