import { createAtom } from '@/core/atom';

/**
 * True while snow may fall in front of the tabs. On Android, a tap on the wishing tree's banner
 * sets this value to false, and shaking the phone sets it to true again.
 */
export const snowAtom = createAtom(true);
