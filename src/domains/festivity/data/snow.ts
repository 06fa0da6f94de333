import { createAtom } from '@/app/core/atom';

/** Allows the snow over the tabs. */
export const snowAtom = createAtom(true);
