import { Frame } from './Frame';
import { Page } from './Page';

/**
 * Shows the samples of a group if the URL names one, or otherwise the frame around them. Both
 * components are in one module, because two modules would make the bundler move code of the app's
 * screens to another file.
 */
export default new URLSearchParams(location.search).get('gallery') ? Page : Frame;
