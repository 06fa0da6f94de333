import { editDistance } from '@/core/editDistance';
import type { ParkListItem } from '@/records/parks';

/** Letters with accents, and the letters that guests type instead. */
const folds: [letters: string, plain: string][] = [
  ['àåáâã', 'a'],
  ['èéê', 'e'],
  ['ìíîï', 'i'],
  ['òóôõøð', 'o'],
  ['ùúû', 'u'],
  ['ýÿ', 'y'],
  ['ç', 'c'],
  ['ž', 'z'],
  ['š', 's'],
  ['ñ', 'n'],
  ['ä', 'ae'],
  ['ö', 'oe'],
  ['ü', 'ue'],
  ['ß', 'ss'],
  ['Þ', 'th'],
];
const plainOf = new Map(folds.flatMap(([letters, plain]) => [...letters].map(l => [l, plain])));

/**
 * Replaces small letters with accents, and then converts the text to lower case. Capital letters
 * keep their accents. The search text "ecole" finds "École" only because typos are allowed.
 */
export const sanitize = (text?: string | null) =>
  [...(text ?? '')]
    .map(letter => plainOf.get(letter) ?? letter)
    .join('')
    .toLowerCase();

/**
 * Minimum length of a search text that may contain typos. `SLIPS` is the maximum number of typos.
 */
const FORGIVING = 5;
const SLIPS = 2;

type Searched = Pick<Partial<ParkListItem>, 'id' | 'name' | 'address'>;

/** Returns whether a park's code, name, city, region or country matches the search text. */
export function parkMatchesSearch(query: string, { id, name, address }: Searched) {
  const wanted = sanitize(query);
  if (wanted === sanitize(id)) return true;
  const places = [name, address?.city, address?.region].map(sanitize);
  const words = [...places, sanitize(address?.country)].flatMap(text => text.split(' '));
  const isFound =
    wanted.length > 2
      ? places.some(text => text.includes(wanted))
      : words.some(word => word.startsWith(wanted));
  if (isFound || wanted.length < FORGIVING) return isFound;
  return words.some(word => editDistance(wanted, word) <= SLIPS);
}
