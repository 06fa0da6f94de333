import type { ComponentType } from 'react';
import * as bars from './bars';
import * as booking from './booking';
import * as buttons from './buttons';
import * as cards from './cards';
import * as content from './content';
import * as effects from './effects';
import * as forms from './forms';
import * as headers from './headers';
import * as icons from './icons';
import * as illustrations from './illustrations';
import * as images from './images';
import * as lists from './lists';
import * as long from './long';
import * as longScreens from './longScreens';
import * as popups from './popups';
import * as screens from './screens';
import * as selection from './selection';
import * as sheets from './sheets';
import * as text from './text';

/**
 * Sample groups of the gallery. Each exported component of a file is a sample. A component whose
 * name ends with "Screen" fills the whole window.
 */
export const families: Record<string, Record<string, ComponentType>> = {
  text,
  buttons,
  icons,
  illustrations,
  headers,
  lists,
  content,
  cards,
  effects,
  images,
  screens,
  bars,
  forms,
  booking,
  selection,
  popups,
  sheets,
  long,
  longScreens,
};

/** Converts "RoundIconButton" to "Round icon button". */
export const inWords = (name: string) =>
  name.charAt(0) + name.slice(1).replace(/[A-Z]/g, letter => ` ${letter.toLowerCase()}`);
