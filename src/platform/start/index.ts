/** A phone starts the registered component by itself. */
export const start = (_name: string) => {};
