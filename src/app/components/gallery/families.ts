import type { ComponentType } from 'react';

/**
 * A family's samples are the components that its file exports. One whose name ends in "Screen"
 * gets the window for itself.
 */
export const families: Record<string, () => Promise<Record<string, ComponentType>>> = {
  text: () => import('./text'),
  buttons: () => import('./buttons'),
  icons: () => import('./icons'),
  illustrations: () => import('./illustrations'),
  headers: () => import('./headers'),
  lists: () => import('./lists'),
  content: () => import('./content'),
  cards: () => import('./cards'),
  effects: () => import('./effects'),
  images: () => import('./images'),
  screens: () => import('./screens'),
  bars: () => import('./bars'),
  forms: () => import('./forms'),
  selection: () => import('./selection'),
  popups: () => import('./popups'),
  sheets: () => import('./sheets'),
};

/** "RoundIconButton" → "Round icon button" */
export const inWords = (name: string) =>
  name.charAt(0) + name.slice(1).replace(/[A-Z]/g, letter => ` ${letter.toLowerCase()}`);
