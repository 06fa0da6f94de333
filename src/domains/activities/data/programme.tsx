import { createContext, useContext } from 'react';
import type { ProgrammeDay } from '../rules/programme';

interface Programme {
  parkCode: string;
  days: ProgrammeDay[];
  /** True on a facility's screen, which shows only its own activities. */
  isEmbedded: boolean;
}

/**
 * Passes the programme to the tabs. Route parameters can't do this, because a tab that is already
 * open doesn't receive new ones.
 */
export const ProgrammeContext = createContext<Programme>({
  parkCode: '',
  days: [],
  isEmbedded: false,
});
export const useProgramme = () => useContext(ProgrammeContext);
