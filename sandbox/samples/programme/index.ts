import { heidehofProgramme } from './heidehof.ts';
import { orlimontProgramme } from './orlimont.ts';

export type { Activity } from './activity.ts';

/** Returns the activities of Heidehof and Orlimont. The other parks have none. */
export const programme = () => [...heidehofProgramme(), ...orlimontProgramme()];
