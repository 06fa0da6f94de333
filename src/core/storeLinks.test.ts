import { storeLinks } from './storeLinks';

test.each(['tovema', 'orlimont'] as const)('the stores offer %s’s own app', brand => {
  const { android, ios, iosAppId } = storeLinks[brand];
  expect(android).toBe(`https://play.google.com/store/apps/details?id=com.example.${brand}`);
  expect(ios).toBe(`https://apps.apple.com/app/id${iosAppId}`);
  // A key's link would open the app of the other one's guests.
  const other = brand === 'tovema' ? 'orlimont' : 'tovema';
  expect(JSON.stringify(storeLinks[brand])).not.toContain(other);
});
