/**
 * Makes `withTimeout` fail if its timeout is a second or less, because a native call can take that
 * long.
 */
jest.mock('../../src/platform/withTimeout.ts', () => {
  const { withTimeout } = jest.requireActual('../../src/platform/withTimeout.ts');
  return {
    withTimeout: (limit, call) =>
      limit > 1000
        ? withTimeout(limit, call)
        : Promise.reject(new Error('The timeout is too short')),
  };
});
