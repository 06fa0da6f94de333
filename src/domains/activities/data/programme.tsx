import { createContext, useContext } from 'react';
import type { ProgrammeDay } from '../rules/programme';

interface Programme {
  parkCode: string;
  days: ProgrammeDay[];
  /** On the page of the facility whose programme it is. */
  isEmbedded: boolean;
}

/** What the pages of the days read: a tab that is open already gets no new parameters. */
export const ProgrammeContext = createContext<Programme>({
  parkCode: '',
  days: [],
  isEmbedded: false,
});
export const useProgramme = () => useContext(ProgrammeContext);
