import { Frame } from './Frame';
import { Page } from './Page';

/**
 * Shows the samples of a group (`Page`) if the URL names a group. Otherwise, shows the menu
 * (`Frame`), which loads the samples in an iframe. Neither is lazy-loaded, because more files for
 * the gallery could change how the app's own code is divided into files.
 */
export default new URLSearchParams(location.search).get('gallery') ? Page : Frame;
