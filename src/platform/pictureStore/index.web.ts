import type { PictureStore } from './types';

/** A browser keeps pictures by itself: their place is their address. */
export const pictureStore: PictureStore = {
  find: address => address,
  download: async address => address,
  clear: () => {},
  count: () => 0,
};
