/**
 * Hands over all that the microphone hears, as samples of 16 bits, until the returned function is
 * called. The guest has allowed it before. A microphone that can't be had stays silent.
 */
export type Listen = (onSamples: (samples: ArrayLike<number>) => void) => () => void;
