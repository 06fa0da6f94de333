/** A phone may take a second for any answer: who waits less has taken seconds for milliseconds. */
jest.mock('../../src/platform/withTimeout.ts', () => {
  const { withTimeout } = jest.requireActual('../../src/platform/withTimeout.ts');
  return {
    withTimeout: (limit, call) =>
      limit > 1000 ? withTimeout(limit, call) : Promise.reject(new Error('No phone is that quick')),
  };
});
