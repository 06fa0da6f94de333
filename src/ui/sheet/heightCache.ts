import { BOTTOMSHEET_HEIGHT_CACHE } from '@/core/storageKeys';
import { readRecord } from '@/core/storedState';
import { storage } from '@/platform/storage';

/** First measured height of each sheet, by its `key`. */
type HeightCache = Record<string, number>;

export const readHeightCache = (): HeightCache =>
  readRecord(storage.get(BOTTOMSHEET_HEIGHT_CACHE)) ?? {};

export const writeHeightCache = (heights: HeightCache) =>
  storage.set(BOTTOMSHEET_HEIGHT_CACHE, JSON.stringify(heights));

export const removeHeightCache = () => storage.remove(BOTTOMSHEET_HEIGHT_CACHE);
