import { createAtom } from '@/core/atom';

/** True while snow may fall above the tabs. */
export const snowAtom = createAtom(true);
