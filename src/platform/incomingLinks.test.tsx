import { Linking } from 'react-native';
import { phone } from '../../scripts/jest/simulatedPhone';
import { dynamicLinks } from './dynamicLinks';
import { links } from './links';

jest.mock(
  'expo-linking',
  () => require('../../scripts/jest/simulatedPhone').phone.modules['expo-linking'],
);
Object.assign(Linking, phone.linking);

const host = 'https://open.tovema.example';

test('reports each link only once, and only to the adapter for this kind of link', () => {
  phone.openLink(`${host}/first`);
  expect(links.takeInitial()).toBe(null);
  expect(dynamicLinks.takeInitial(host)).toBe(`${host}/first`);
  expect(dynamicLinks.takeInitial(host)).toBe(null);

  const hear = jest.fn();
  dynamicLinks.onLink(host, hear);
  phone.openLink('com.example.tovema://shop');
  phone.openLink(`${host}/second`);
  expect(hear.mock.calls).toEqual([[`${host}/second`]]);
  // `takeInitial` must not return a link that `onLink` has already reported. The link would
  // otherwise open again when the JavaScript code restarts.
  expect(dynamicLinks.takeInitial(host)).toBe(null);
});
