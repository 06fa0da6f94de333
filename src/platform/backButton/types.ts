/** Android's back button. The newest listener is asked first; true means that it is dealt with. */
export type OnBackButton = (listener: () => boolean) => () => void;
