import { startAttribution } from '.';

jest.mock('../build', () => ({ setting: () => 'key' }));
/**
 * Mocks the attribution SDK. It reports the link that started the app during `initSdk`, so the
 * listener must be set before.
 */
const mockKit = {
  tell: (_result: object) => {},
  onDeepLink(listener: (result: object) => void) {
    mockKit.tell = listener;
    return () => {};
  },
  initSdk: ({ onDeepLinkListener = false }) =>
    onDeepLinkListener && mockKit.tell({ deepLinkStatus: 'FOUND', data: { details: 'PKA-012' } }),
};
jest.mock('react-native-appsflyer', () => ({ default: mockKit }));

test('reports the pitch code of the link that started the app', () => {
  const hear = jest.fn();
  startAttribution('1', hear);
  expect(hear).toHaveBeenCalledWith(expect.objectContaining({ data: { details: 'PKA-012' } }));
});
