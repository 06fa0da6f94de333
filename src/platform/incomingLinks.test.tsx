import { Linking } from 'react-native';
import { dynamicLinks } from './dynamicLinks';
import { links } from './links';

/** The phone keeps it over every start of the app's code, until somebody has taken it. */
let mockNewest: string | null = null;
jest.mock('expo-linking', () => ({
  getLinkingURL: () => mockNewest,
  clearInitialURL() {
    mockNewest = null;
  },
}));

const host = 'https://open.tovema.example';

test('a link is answered once, by the service that it concerns', () => {
  let tell = (_: { url: string }) => {};
  jest.spyOn(Linking, 'addEventListener').mockImplementation((_, listener) => {
    tell = listener;
    return { remove() {} } as never;
  });
  mockNewest = `${host}/first`;
  expect(links.takeInitial()).toBe(null);
  expect(dynamicLinks.takeInitial(host)).toBe(`${host}/first`);
  expect(dynamicLinks.takeInitial(host)).toBe(null);

  const hear = jest.fn();
  dynamicLinks.onLink(host, hear);
  for (const url of ['com.example.tovema://shop', `${host}/second`]) {
    mockNewest = url;
    tell({ url });
  }
  expect(hear.mock.calls).toEqual([[`${host}/second`]]);
  // As after a restart.
  expect(dynamicLinks.takeInitial(host)).toBe(null);
});
