import { Linking } from 'react-native';

jest.mock('react-native-mmkv', () => {
  const { phone } = require('../../../scripts/jest/phone');
  return phone.modules['react-native-mmkv'];
});
const mockReload = jest.fn(async () => {});
jest.mock('expo', () => ({ reloadAppAsync: () => mockReload() }));

const link = 'com.example.tovema://key-share/1';

/** The app as it starts, also after a restart: the phone still names the link that had opened it. */
function start() {
  let app = {} as Pick<typeof import('.'), 'restart'> & Pick<typeof import('../links'), 'links'>;
  jest.isolateModules(() => {
    app = { ...require('../links'), ...require('.') };
  });
  return app;
}

test('a restart does not open the link again that had opened the app, but the guest may', async () => {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(link);
  const first = start();
  expect(await first.links.getInitial()).toBe(link);
  first.restart();
  await new Promise(setImmediate);
  expect(mockReload).toHaveBeenCalledTimes(1);

  expect(await start().links.getInitial()).toBe(null);
  expect(await start().links.getInitial()).toBe(link);
});
