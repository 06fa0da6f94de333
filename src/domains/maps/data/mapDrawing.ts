import { useState } from 'react';
import { useRetry } from '@/core/useRetry';

/** One drawing of a map after another, until its style can be had. `key` tells them apart. */
export function useMapDrawing(styleUrl: string) {
  const [key, setKey] = useState(0);
  const [isDrawn, setIsDrawn] = useState(false);
  const [failedStyle, setFailedStyle] = useState('');
  // Who turns back to another style finds the map there.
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
