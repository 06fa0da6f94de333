/** A phone may take a second for any answer: who waits less has taken seconds for milliseconds. */
jest.mock('../../src/platform/within.ts', () => {
  const { within } = jest.requireActual('../../src/platform/within.ts');
  return {
    within: (limit, call) =>
      limit > 1000 ? within(limit, call) : Promise.reject(new Error('No phone is that quick')),
  };
});
