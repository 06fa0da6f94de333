/**
 * Passes the microphone’s 16-bit samples to the listener until the returned function is called. The
 * caller must have the microphone permission. Without a microphone the listener is never called.
 */
export type Listen = (onSamples: (samples: ArrayLike<number>) => void) => () => void;
