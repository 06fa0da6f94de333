import { getImageUrlWithWidth } from './imageAddress';

jest.mock('@/platform/build', () => ({ setting: () => '' }));

const cdn = 'pictures.example';

test.each([
  ['https://a.example/lake.jpg', 'm', '', 'https://a.example/lake.jpg?w=161'],
  ['https://a.example/lake.jpg', 'xl', cdn, 'https://a.example/lake.jpg?w=640'],
  ['https://a.example/lake.jpg?w=9', 's', cdn, 'https://a.example/lake.jpg?w=9&w=80'],
  [
    'https://pictures.example/1?t=w9&t=b&q=a b',
    'xl',
    cdn,
    'https://pictures.example/1?q=a+b&t=w800',
  ],
  ['https://a.example/lake.jpg', 'xxxl', cdn, 'https://a.example/lake.jpg?w=161'],
  ['a.example/lake.jpg', 'l', cdn, 'https://a.example/lake.jpg?w=320'],
  ['a.example/lake.jpg', undefined, cdn, 'a.example/lake.jpg'],
  ['http://[', 'm', cdn, undefined],
  ['', 'm', cdn, undefined],
] as const)(
  'the image "%s" in size %s with the CDN "%s" has the URL %s',
  (address, size, host, expected) => {
    expect(getImageUrlWithWidth(address, size as 'm', host)).toBe(expected);
  },
);
