import { BOTTOMSHEET_HEIGHT_CACHE } from '@/core/storageKeys';
import { readRecord } from '@/core/storedState';
import { storage } from '@/platform/storage';

/** The height of each sheet as it was first measured, by the sheet's key. */
type HeightCache = Record<string, number>;

export const readHeightCache = (): HeightCache =>
  readRecord(storage.get(BOTTOMSHEET_HEIGHT_CACHE)) ?? {};

export const writeHeightCache = (heights: HeightCache) =>
  storage.set(BOTTOMSHEET_HEIGHT_CACHE, JSON.stringify(heights));

export const removeHeightCache = () => storage.remove(BOTTOMSHEET_HEIGHT_CACHE);
