export const delay = (ms: number) => new Promise<void>(resolve => setTimeout(resolve, ms));

/** Does nothing, because the app must not write debug output on a guest’s phone. */
export const prettyLog = (_value: unknown, _label?: string) => {};
