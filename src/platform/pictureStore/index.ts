import { md5 } from '@noble/hashes/legacy.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { Directory, File, Paths } from 'expo-file-system';
import type { PictureStore } from './types';

/** Minimum size of an image, in bytes. A smaller response isn’t an image. */
const SMALLEST_PICTURE = 100;

const CACHE_DIR = new Directory(Paths.document, 'images');
const fileOf = (address: string) => new File(CACHE_DIR, bytesToHex(md5(utf8ToBytes(address))));

export const pictureStore: PictureStore = {
  find(address) {
    const file = fileOf(address);
    return file.exists ? file.uri : null;
  },
  async download(address) {
    const { name } = fileOf(address);
    // Downloads into a temporary file, so that an interrupted download is never used as the image.
    const partial = new File(CACHE_DIR, `${name}.part`);
    CACHE_DIR.create({ intermediates: true, idempotent: true });
    try {
      await File.downloadFileAsync(address, partial, { idempotent: true });
    } catch (error) {
      if (partial.exists) partial.delete();
      throw error;
    }
    if (partial.size < SMALLEST_PICTURE) {
      partial.delete();
      return null;
    }
    partial.rename(name);
    return partial.uri;
  },
  clear() {
    if (CACHE_DIR.exists) CACHE_DIR.delete();
  },
  count: () => (CACHE_DIR.exists ? CACHE_DIR.list().length : 0),
};
