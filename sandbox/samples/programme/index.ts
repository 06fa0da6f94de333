import { heidehofProgramme } from './heidehof.ts';
import { orlimontProgramme } from './orlimont.ts';

export type { Activity } from './activity.ts';

/** What the parks organise. Those that are not here have no programme. */
export const programme = () => [...heidehofProgramme(), ...orlimontProgramme()];
