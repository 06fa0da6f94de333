import { startAttribution } from '.';

jest.mock('../build', () => ({ setting: () => 'key' }));
/** Tells of the link that has started the app at once, to whoever listens by then. */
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

test('the code of a pitch that starts the app on a phone is heard', () => {
  const hear = jest.fn();
  startAttribution('1', hear);
  expect(hear).toHaveBeenCalledWith(expect.objectContaining({ data: { details: 'PKA-012' } }));
});
