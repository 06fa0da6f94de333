import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import type { ImageRequireSource } from 'react-native';
import notAvailable from '@/assets/images/image-not-available.jpg';
import { pictureStore } from '@/platform/pictureStore';

/** Source of an image: its URL, the path of the cached file, or the placeholder image. */
export type PictureSource = string | ImageRequireSource;

function createImageCache() {
  const known = new Map<string, PictureSource>();
  const downloads = new Map<string, Promise<PictureSource>>();

  const find = (address: string) => known.get(address) ?? pictureStore.find(address);

  return {
    /** Returns the image if it is cached, or otherwise null. */
    findNow(address?: string): PictureSource | null {
      try {
        return address ? find(address) : null;
      } catch {
        return null;
      }
    },
    /**
     * Returns the cached image. If it isn't cached yet, it is downloaded first. If the download
     * fails, this function returns the URL.
     */
    async getPathByUri(address?: string): Promise<PictureSource | undefined> {
      if (!address) return undefined;
      try {
        const here = find(address);
        if (here) {
          known.set(address, here);
          return here;
        }
        let download = downloads.get(address);
        if (!download) {
          download = pictureStore.download(address).then(file => file ?? notAvailable);
          downloads.set(address, download);
        }
        // Throws if the download has failed. The failed download stays in `downloads`, so that the
        // app doesn't retry it until the next start.
        const picture = await download;
        downloads.delete(address);
        known.set(address, picture);
        return picture;
      } catch {
        return address;
      }
    },
    async clearCache() {
      pictureStore.clear();
      known.clear();
    },
  };
}

export const ImageCacheContext = createContext<ReturnType<typeof createImageCache>>({
  findNow: () => null,
  getPathByUri: async () => '',
  clearCache: async () => {},
});

export function ImageCacheProvider({ children }: { children: ReactNode }) {
  const [cache] = useState(createImageCache);
  return <ImageCacheContext.Provider value={cache}>{children}</ImageCacheContext.Provider>;
}

/**
 * Returns the cached image, or null until it is available. When the address changes, the previous
 * image stays until the new one is loaded.
 */
export function useExternalImageCache(address?: string): PictureSource | null {
  const { findNow, getPathByUri } = useContext(ImageCacheContext);
  const [picture, setPicture] = useState(() => findNow(address));

  useEffect(() => {
    let latest = true;
    getPathByUri(address).then(found => latest && found && setPicture(found));
    return () => {
      latest = false;
    };
  }, [address, getPathByUri]);

  return picture;
}
