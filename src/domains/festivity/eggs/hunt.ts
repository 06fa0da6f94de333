import { createAtom } from '@/core/atom';

/** Number of eggs that complete the hunt. */
export const FIND_EGGS_COUNT = 6;

interface FoundEgg {
  /** Index of the egg's image. */
  picked: number;
}

/** Found eggs in their order. They are lost when the app is closed. */
export const eggCollection = createAtom<FoundEgg[]>([]);

/** State of the hunt. A finished one shows no eggs. */
export const easterStatusAtom = createAtom<'IN_PROGRESS' | 'FINISHED'>('IN_PROGRESS');

/** True after `EggCollection` was mounted. An egg found earlier wouldn't be counted. */
export const isCounted = createAtom(false);

/** Adds an egg to the found ones. A double tap adds it only once. */
export function findEgg(egg: FoundEgg) {
  const found = eggCollection.get();
  if (!found.includes(egg)) eggCollection.set([...found, egg]);
}

export function finishHunt() {
  eggCollection.set([]);
  easterStatusAtom.set('FINISHED');
}
