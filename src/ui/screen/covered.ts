import { createContext } from 'react';

/** Something lies over what asks: nobody sees it, and nothing is to be read of it. */
export const IsCovered = createContext(false);
