import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import type { ImageRequireSource } from 'react-native';
import notAvailable from '@/assets/images/image-not-available.jpg';
import { pictureStore } from '@/platform/pictureStore';

/** Where a picture is to be had now: its address, its file, or the picture that says "none". */
export type PictureSource = string | ImageRequireSource;

function createImageCache() {
  const known = new Map<string, PictureSource>();
  const downloads = new Map<string, Promise<PictureSource>>();

  const find = (address: string) => known.get(address) ?? pictureStore.find(address);

  return {
    /** What is here already can be drawn without a wait. */
    findNow(address?: string): PictureSource | null {
      try {
        return address ? find(address) : null;
      } catch {
        return null;
      }
    },
    /** Never fails: what can't be kept is shown straight from its address. */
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
        // One that failed stays in the list, so that it is not tried again before the next start.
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

/** Null until it is known. Another address keeps the picture before it until its own is here. */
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
