import { startAttribution } from '.';

jest.mock('../build', () => ({ setting: (name: string) => name }));
/**
 * Mocks the attribution SDK. `initSdk` reports the link that started the app, but only if the
 * link’s host was set before.
 */
const mockSdk = {
  report: (_result: object) => {},
  hosts: [] as string[],
  onDeepLink(listener: (result: object) => void) {
    mockSdk.report = listener;
    return () => {};
  },
  setOneLinkCustomDomains(hosts: string[]) {
    mockSdk.hosts = hosts;
  },
  initSdk({ onDeepLinkListener = false }) {
    if (onDeepLinkListener && mockSdk.hosts.includes('ATTRIBUTION_LINK_HOST'))
      mockSdk.report({ deepLinkStatus: 'FOUND', data: { details: 'PKA-012' } });
  },
};
jest.mock('react-native-appsflyer', () => ({ default: mockSdk }));

test('the listener receives the pitch from the link that started the app', () => {
  const listener = jest.fn();
  startAttribution('1', listener);
  expect(listener).toHaveBeenCalledWith(expect.objectContaining({ data: { details: 'PKA-012' } }));
});
