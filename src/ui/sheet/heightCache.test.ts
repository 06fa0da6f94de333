import { BOTTOMSHEET_HEIGHT_CACHE } from '@/core/storageKeys';
import { storage } from '@/platform/storage';
import { readHeightCache } from './heightCache';

test.each(['null', '"login"', '[300]', '{'])('%s is no height of any sheet', entry => {
  storage.set(BOTTOMSHEET_HEIGHT_CACHE, entry);
  expect(readHeightCache()).toEqual({});
});
