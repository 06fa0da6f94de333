/** Tells the browser, and whoever reads the page aloud, in which language it is written. */
export type SetPageLanguage = (languageCode: string) => void;
