import { Frame } from './Frame';
import { Page } from './Page';

/**
 * Shows the samples if the URL names a group of samples, or otherwise the frame around them. Both
 * are in one module, because the bundler would split the code that two modules share with the app's
 * screens.
 */
export default new URLSearchParams(location.search).get('gallery') ? Page : Frame;
