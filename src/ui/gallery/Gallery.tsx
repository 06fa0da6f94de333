import { Frame } from './Frame';
import { Page } from './Page';

/**
 * Page with the samples if the URL names a group of samples, or otherwise the frame that contains
 * this page. Both components are in one module, because the bundler would move the code that two
 * modules share with the app's screens to another file.
 */
export default new URLSearchParams(location.search).get('gallery') ? Page : Frame;
