import { createAtom } from '@/core/atom';

/** So many finds complete the hunt. */
export const FIND_EGGS_COUNT = 6;

interface FoundEgg {
  /** Index of its picture. */
  picked: number;
}

/** In the order of their finding. Like the status it is forgotten when the app ends. */
export const eggCollection = createAtom<FoundEgg[]>([]);

/** No egg shows once the hunt is finished. */
export const easterStatusAtom = createAtom<'IN_PROGRESS' | 'FINISHED'>('IN_PROGRESS');

/** Whether somebody counts the finds yet: an egg that was found sooner would go without a word. */
export const isCounted = createAtom(false);

/** Each counts once, though two touches may find it before it is drawn as found. */
export function findEgg(egg: FoundEgg) {
  const found = eggCollection.get();
  if (!found.includes(egg)) eggCollection.set([...found, egg]);
}

export function finishHunt() {
  eggCollection.set([]);
  easterStatusAtom.set('FINISHED');
}
