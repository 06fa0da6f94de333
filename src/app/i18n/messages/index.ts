import type source from './nl-NL';

/** The Dutch catalogue is the source: a message exists when it stands there. */
export type MessageId = keyof typeof source;
