import { showAlert } from '../alert';
import { copyText } from '../clipboard';
import type { Share } from './types';

export type { Shared } from './types';

/**
 * Shows the text in an alert with a button that copies it, because browsers lack the system’s share
 * sheet.
 */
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
