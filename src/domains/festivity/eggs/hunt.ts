import { createAtom } from '@/app/core/atom';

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

export const findEgg = (picked: number) => eggCollection.set([...eggCollection.get(), { picked }]);

export function finishHunt() {
  eggCollection.set([]);
  easterStatusAtom.set('FINISHED');
}
