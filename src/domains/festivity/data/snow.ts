import { createAtom } from '@/core/atom';

/** Allows the snow over the tabs. */
export const snowAtom = createAtom(true);
