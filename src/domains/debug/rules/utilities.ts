/** For a try-out that has to wait so many milliseconds. */
export const delay = (ms: number) => new Promise<void>(resolve => setTimeout(resolve, ms));

/** Stays silent: what is logged while debugging must not reach a guest's phone. */
export const prettyLog = (_value: unknown, _label?: string) => {};
