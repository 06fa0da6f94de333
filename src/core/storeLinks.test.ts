import { storeLinks } from './storeLinks';

test.each(['tovema', 'orlimont'] as const)(
  'storeLinks.%s contains only links of this brand',
  brand => {
    const { android, ios, iosAppId } = storeLinks[brand];
    expect(android).toBe(`https://play.google.com/store/apps/details?id=com.example.${brand}`);
    expect(ios).toBe(`https://apps.apple.com/app/id${iosAppId}`);
    // A link with the other brand's name would open the wrong app.
    const other = brand === 'tovema' ? 'orlimont' : 'tovema';
    expect(JSON.stringify(storeLinks[brand])).not.toContain(other);
  },
);
