import { type PictureSource, useExternalImageCache } from './ImageCacheProvider';
import { getImageUrlWithWidth, type WidthClass } from './imageAddress';

/** A picture at that width: the app's own as it is, one from afar once it is cached. */
export function usePicture(image: PictureSource | null, size: WidthClass): PictureSource | null {
  const isRemote = typeof image === 'string';
  const cached = useExternalImageCache(isRemote ? getImageUrlWithWidth(image, size) : undefined);
  return isRemote ? cached : image;
}
