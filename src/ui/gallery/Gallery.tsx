import { Frame } from './Frame';
import { Page } from './Page';

/**
 * The gallery's outer page, or the page inside its frame. Both are in one module. Separate modules
 * would make the bundler split the code that they share with the app's screens.
 */
export default new URLSearchParams(location.search).get('gallery') ? Page : Frame;
