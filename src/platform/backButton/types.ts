/**
 * Listens to Android’s back button. The newest listener is called first. It returns true if it has
 * handled the press.
 */
export type OnBackButton = (listener: () => boolean) => () => void;
