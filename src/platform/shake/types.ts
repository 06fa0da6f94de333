/** Tells of every shake of the phone, until the returned function is called. */
export type OnShake = (listener: () => void) => () => void;
