/**
 * Passes the microphone’s 16-bit samples to the listener until the returned function is called. The
 * permission must be granted before. Without a microphone the listener is never called.
 */
export type Listen = (onSamples: (samples: ArrayLike<number>) => void) => () => void;
