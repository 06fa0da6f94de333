import { useState } from 'react';
import { useRetry } from '@/core/useRetry';

/** Loads a map again until its style is available. A new `key` makes React create a new map. */
export function useMapDrawing(styleUrl: string) {
  const [key, setKey] = useState(0);
  const [isDrawn, setIsDrawn] = useState(false);
  const [failedStyle, setFailedStyle] = useState('');
  // The failure belongs to one style, so the map is visible again when the guest switches back to
  // another one.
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
