export const delay = (ms: number) => new Promise<void>(resolve => setTimeout(resolve, ms));

/** Does nothing, so that debug output never reaches a guest's phone. */
export const prettyLog = (_value: unknown, _label?: string) => {};
