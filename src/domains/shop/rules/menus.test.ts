import type { FacilityMenu } from '../data/menus';
import { getMenuPages, getMenuTitle, inSentenceCase } from './menus';

/** Creates a category. `groups` contains the number of courses in each subcategory. */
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
    'the categories that have courses',
    [
      ['A', 1],
      ['B', 0],
      ['C', 2, 0],
    ],
    ['A', 'C'],
  ],
  [
    'the first category when none has courses',
    [
      ['A', 0],
      ['B', 0],
    ],
    ['A'],
  ],
  ['nothing when it has no categories', [], []],
] as [string, [string, ...number[]][], string[]][])(
  'a menu shows only the categories with courses, or the first one when none has courses: %s',
  (_, given, expected) => {
    const mainCategories = given.map(each => category(...each));
    expect(getMenuPages({ mainCategories }).map(({ title }) => title)).toEqual(expected);
  },
);

test('changes a title to sentence case only when it is all capitals', () => {
  expect(inSentenceCase('ÉMINCÉ DE VEAU')).toBe('Émincé de veau');
  expect(inSentenceCase('Geräucherte Forelle')).toBe('Geräucherte Forelle');
  expect(inSentenceCase('soep van de dag')).toBe('Soep van de dag');
  expect(inSentenceCase(null)).toBe('');
});

test.each([
  [{ name: 'kleine kaart', type: 'diner' }, 'Kleine kaart'],
  [{ name: null, type: 'diner' }, 'Dinner'],
  [{ name: '', type: 'tapas' }, 'Tapas'],
])('the menu %j has the title "%s"', (menu, title) => {
  const text = (id: string) => (id.endsWith('.diner') ? 'Dinner' : id);
  expect(getMenuTitle(text, menu as FacilityMenu)).toBe(title);
});
