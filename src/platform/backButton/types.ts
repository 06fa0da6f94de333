/**
 * Adds a listener for Android’s back button, and returns a function that removes it. The newest
 * listener is called first. The older ones are only called if it returns false.
 */
export type OnBackButton = (listener: () => boolean) => () => void;
