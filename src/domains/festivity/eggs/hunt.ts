import { createAtom } from '@/core/atom';

export const FIND_EGGS_COUNT = 6;

interface FoundEgg {
  /** Index of the egg's image. */
  picked: number;
}

/**
 * Easter eggs that the guest has found, in the order of discovery. They aren’t stored, so closing
 * the app deletes them.
 */
export const eggCollection = createAtom<FoundEgg[]>([]);

/** State of the egg hunt. When it is finished, the screens show no more eggs. */
export const easterStatusAtom = createAtom<'IN_PROGRESS' | 'FINISHED'>('IN_PROGRESS');

/**
 * True after `EggCollection` was mounted. Until then the eggs are hidden, because found eggs
 * wouldn’t be counted.
 */
export const isCounted = createAtom(false);

/** Adds an egg to the found eggs. A double tap adds it only once. */
export function findEgg(egg: FoundEgg) {
  const found = eggCollection.get();
  if (!found.includes(egg)) eggCollection.set([...found, egg]);
}

export function finishHunt() {
  eggCollection.set([]);
  easterStatusAtom.set('FINISHED');
}
