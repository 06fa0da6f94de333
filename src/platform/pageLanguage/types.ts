/** Sets the language of the web page, which screen readers and browsers use. */
export type SetPageLanguage = (languageCode: string) => void;
