import { reloadAppAsync } from 'expo';
import { forgetInitialLink, keepInitialLink } from '../initialLink';

/** Starts the app anew, as if it had been closed. */
export const restart = () =>
  void keepInitialLink()
    .catch(() => {})
    .then(() => reloadAppAsync())
    .catch(forgetInitialLink);
