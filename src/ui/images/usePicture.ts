import { type PictureSource, useExternalImageCache } from './ImageCacheProvider';
import { getImageUrlWithWidth, type WidthClass } from './imageAddress';

/** Returns an image in the given size. A remote image is null until it is cached. */
export function usePicture(image: PictureSource | null, size: WidthClass): PictureSource | null {
  const isRemote = typeof image === 'string';
  const cached = useExternalImageCache(isRemote ? getImageUrlWithWidth(image, size) : undefined);
  return isRemote ? cached : image;
}
