import { remoteConfig } from '.';

const mockFetch = jest.fn();
jest.mock('../operatorServices', () => ({ isLinked: true }));
jest.mock('@react-native-firebase/remote-config', () => ({
  getRemoteConfig: () => ({}),
  fetchAndActivate: async () => mockFetch(),
}));

/** Whoever hears of them looks at them, and asks for them again. */
test('a phone tells of the operator’s values when there are new ones, and only then', async () => {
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
