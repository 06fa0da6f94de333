import { BOTTOMSHEET_HEIGHT_CACHE } from '@/core/storageKeys';
import { storage } from '@/platform/storage';
import { readHeightCache } from './heightCache';

test.each(['null', '"login"', '[300]', '{'])(
  'ignores the stored heights of bottom sheets if they are invalid: %s',
  entry => {
    storage.set(BOTTOMSHEET_HEIGHT_CACHE, entry);
    expect(readHeightCache()).toEqual({});
  },
);
