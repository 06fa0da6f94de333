import { createContext } from 'react';

/**
 * True while something covers the component. It is then hidden from the guest and from screen
 * readers.
 */
export const IsCovered = createContext(false);
