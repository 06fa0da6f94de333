export const delay = (ms: number) => new Promise<void>(resolve => setTimeout(resolve, ms));

/** Prints nothing, so that no debug output can reach a guest’s phone. */
export const prettyLog = (_value: unknown, _label?: string) => {};
