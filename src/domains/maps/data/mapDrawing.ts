import { useState } from 'react';
import { useRetry } from '@/core/useRetry';

/**
 * Returns the loading state of a map. If the map's style can't be loaded, the hook tries again with
 * a new `key`, which makes React create a new map.
 */
export function useMapDrawing(styleUrl: string) {
  const [key, setKey] = useState(0);
  const [isDrawn, setIsDrawn] = useState(false);
  const [failedStyle, setFailedStyle] = useState('');
  // A failure matters only for the current style, because the guest can have switched away from the
  // style that has failed.
  const hasFailed = failedStyle === styleUrl;
  const drawAgain = () => {
    setIsDrawn(false);
    setFailedStyle('');
    setKey(key + 1);
  };
  useRetry({ isMissing: hasFailed, isThere: isDrawn }, drawAgain);
  return {
    key,
    isDrawn,
    hasFailed,
    drawAgain,
    onDrawn: () => setIsDrawn(true),
    onFailed: () => setFailedStyle(styleUrl),
  };
}
