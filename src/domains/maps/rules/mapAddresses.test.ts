import { type Destination, getAppleUrl, getGoogleUrl } from './mapAddresses';

const park = { latitude: 54, longitude: 11, name: 'Duinrand & Zee' };
const street = { street: 'Heideweg', streetNumber: '1', city: 'Veldrode' };

test.each<[Destination, string, string, string]>([
  [park, '54,11(Duinrand%20%26%20Zee)', 'Duinrand%20%26%20Zee@54,11', 'Duinrand%20%26%20Zee@54,11'],
  [{ latitude: 54, longitude: 11 }, '54,11', '54,11', '54,11'],
  [street, 'Heideweg%201%20Veldrode', 'Heideweg%201%20Veldrode', 'Heideweg%201%20Veldrode'],
  [{ ...park, latitude: 0, street: 'Kade' }, 'Kade', 'Kade', 'Kade'],
  [{ latitude: 54, longitude: 11, city: 'Ede' }, '54,11(Ede)', '54,11(Ede)', '54,11'],
])('creates the URLs for a route to %j', (destination, android, ios, apple) => {
  expect(getGoogleUrl(destination, false)).toBe(`https://maps.google.com/?q=${android}`);
  expect(getGoogleUrl(destination, true)).toBe(`https://www.google.com/maps/?q=${ios}`);
  expect(getAppleUrl(destination)).toBe(`maps://?q=${apple}`);
});
