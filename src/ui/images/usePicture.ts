import { useState } from 'react';
import { type PictureSource, useExternalImageCache } from './ImageCacheProvider';
import { getImageUrlWithWidth, type WidthClass } from './imageAddress';

/**
 * Returns an image in the given size. While a remote image is loading, returns the previous image,
 * or null if there is none.
 */
export function usePicture(image: PictureSource | null, size: WidthClass): PictureSource | null {
  const isRemote = typeof image === 'string';
  const cached = useExternalImageCache(isRemote ? getImageUrlWithWidth(image, size) : undefined);
  const [previous, setPrevious] = useState<PictureSource | null>(null);
  const picture = isRemote ? (cached ?? previous) : image;
  if (picture !== previous) setPrevious(picture);
  return picture;
}
