import type { FacilityMenu } from '../data/menus';
import { getMenuPages, getMenuTitle, inSentenceCase } from './menus';

/** Of each group only the number of its courses is told. */
const category = (title: string, ...groups: number[]) => ({
  title,
  footers: [],
  position: null,
  subCategories: groups.map(length => ({
    title: null,
    footers: [],
    position: null,
    courses: Array.from({ length }, () => ({
      title: 'Soup',
      description: null,
      vega: true,
      prices: [],
    })),
  })),
});

test.each([
  [
    'those with courses, in their order',
    [
      ['A', 1],
      ['B', 0],
      ['C', 2, 0],
    ],
    ['A', 'C'],
  ],
  [
    'the first alone, where nothing is served',
    [
      ['A', 0],
      ['B', 0],
    ],
    ['A'],
  ],
  ['none of an empty menu', [], []],
] as [string, [string, ...number[]][], string[]][])(
  'the pages of a menu: %s',
  (_, given, expected) => {
    const mainCategories = given.map(each => category(...each));
    expect(getMenuPages({ mainCategories }).map(({ title }) => title)).toEqual(expected);
  },
);

test('a dish is neither shouted nor whispered', () => {
  expect(inSentenceCase('ÉMINCÉ DE VEAU')).toBe('Émincé de veau');
  expect(inSentenceCase('Geräucherte Forelle')).toBe('Geräucherte Forelle');
  expect(inSentenceCase('soep van de dag')).toBe('Soep van de dag');
  expect(inSentenceCase(null)).toBe('');
});

test.each([
  [{ name: 'kleine kaart', type: 'diner' }, 'Kleine kaart'],
  [{ name: null, type: 'diner' }, 'Dinner'],
  [{ name: '', type: 'tapas' }, 'Tapas'],
])('the menu %j is called %s', (menu, title) => {
  const text = (id: string) => (id.endsWith('.diner') ? 'Dinner' : id);
  expect(getMenuTitle(text, menu as FacilityMenu)).toBe(title);
});
