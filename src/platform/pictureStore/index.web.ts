import type { PictureStore } from './types';

/** Browsers cache images themselves, so the original URLs are used. */
export const pictureStore: PictureStore = {
  find: address => address,
  download: async address => address,
  clear: () => {},
  count: () => 0,
};
