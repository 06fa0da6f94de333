import { Frame } from './Frame';
import { Page } from './Page';

/**
 * Frame of the gallery, or the page inside it. Both are in one module, because separate ones would
 * split the code that they share with the app's screens.
 */
export default new URLSearchParams(location.search).get('gallery') ? Page : Frame;
