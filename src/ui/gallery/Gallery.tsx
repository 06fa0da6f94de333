import { Frame } from './Frame';
import { Page } from './Page';

/**
 * Shows the samples of a group if the URL names one, or otherwise the menu, which loads the samples
 * in an iframe. `Page` and `Frame` aren’t lazy-loaded separately, because that could change how the
 * bundler divides the app's code into files.
 */
export default new URLSearchParams(location.search).get('gallery') ? Page : Frame;
