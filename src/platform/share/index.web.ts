import { showAlert } from '../alert';
import { copyText } from '../clipboard';
import type { Share } from './types';

export type { Shared } from './types';

/** In place of a phone's sheet: the text, to copy. */
export const share: Share = ({ title, message }) =>
  new Promise(resolve => {
    const copy = () => {
      copyText(message);
      resolve(true);
    };
    showAlert(title, message, [
      { text: 'Cancel', onPress: () => resolve(false) },
      { text: 'Copy', onPress: copy },
    ]);
  });
