import { createContext } from 'react';

/**
 * True while a bottom sheet, a popup or another screen covers the component. The component is then
 * hidden from the guest and from screen readers.
 */
export const IsCovered = createContext(false);
