import { Platform } from 'react-native';
import { getStoreVersion } from '.';

const app = { iosAppId: '1000000001', android: 'https://play.google.com/store/apps/details?id=x' };

test.each([
  ['ios', { resultCount: 1, results: [{ version: '9.10.0' }] }],
  ['android', '<script>AF_initDataCallback([["x","4.8"],[[["9.10.0"]],[[[36]]]]])</script>'],
] as const)('returns the latest version from the store on %s', async (system, answer) => {
  Platform.OS = system;
  jest
    .spyOn(globalThis, 'fetch')
    .mockResolvedValue(new Response(typeof answer === 'string' ? answer : JSON.stringify(answer)));
  expect(await getStoreVersion(app)).toBe('9.10.0');
});
