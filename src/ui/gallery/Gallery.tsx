import { Frame } from './Frame';
import { Page } from './Page';

/**
 * Shows the samples of a group if the URL names one, or otherwise the frame around them. Both
 * components are in one module, so that the gallery doesn't change how the bundler splits the code
 * of the app's screens.
 */
export default new URLSearchParams(location.search).get('gallery') ? Page : Frame;
