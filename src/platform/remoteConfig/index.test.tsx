import { remoteConfig } from '.';

const mockFetch = jest.fn();
jest.mock('../operatorServices', () => ({ isLinked: true }));
jest.mock('@react-native-firebase/remote-config', () => ({
  getRemoteConfig: () => ({}),
  fetchAndActivate: async () => mockFetch(),
}));

/**
 * A listener may fetch the values again. If it were also called when nothing has changed, it would
 * fetch them for ever.
 */
test('calls the listeners only when there are new values', async () => {
  const hear = jest.fn();
  const stop = remoteConfig.onActivated(hear);
  for (const isNew of [false, true, false]) {
    mockFetch.mockReturnValue(isNew);
    await remoteConfig.fetchAndActivate();
  }
  expect(hear).toHaveBeenCalledTimes(1);
  stop();
  mockFetch.mockReturnValue(true);
  await remoteConfig.fetchAndActivate();
  expect(hear).toHaveBeenCalledTimes(1);
});
