import { Frame } from './Frame';
import { Page } from './Page';

/** All of the gallery is one late module: each would leave what it shares with screens in a file of its own. */
export default new URLSearchParams(location.search).get('gallery') ? Page : Frame;
