import { chooseCulture } from './cultures';

test.each([
  [null, 'fr-BE', 'fr-FR', 'nl-NL'],
  [null, 'en-GB', 'en-US', 'en-US'],
  [null, 'es-ES', 'nl-NL', 'nl-NL'],
  ['de-DE', 'da-DK', 'de-DE', 'de-DE'],
  ['constructor', 'de-AT', 'de-DE', 'de-DE'],
])('stored %s on a device in %s', (stored, device, tovema, orlimont) => {
  expect(chooseCulture(stored, device, 'TVK')).toBe(tovema);
  expect(chooseCulture(stored, device, 'ORX')).toBe(orlimont);
});
