/** Puts a text where the guest can paste it from. */
export type CopyText = (text: string) => void;
