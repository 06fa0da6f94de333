export const delay = (ms: number) => new Promise<void>(resolve => setTimeout(resolve, ms));

/** Discards debug output. Calls that are left in the code then write nothing on a guest’s phone. */
export const prettyLog = (_value: unknown, _label?: string) => {};
