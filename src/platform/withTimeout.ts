/**
 * Rejects if `call` takes longer than `limit` milliseconds, because a call to a native module may
 * never settle.
 */
export function withTimeout<T>(limit: number, call: Promise<T>): Promise<T> {
  let timer: ReturnType<typeof setTimeout>;
  const silence = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error(`No answer within ${limit} ms`)), limit);
  });
  return Promise.race([call, silence]).finally(() => clearTimeout(timer));
}
