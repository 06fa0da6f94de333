import { renderHook } from '@testing-library/react-native';
import { APPEARANCE_MODE } from '@/core/storageKeys';
import { storage } from '@/platform/storage';
import { AppearanceProvider, useChangeAppearanceMode } from '@/ui/theme/appearance';
import { useChristmasMode } from './useChristmasMode';

let mockSettings: object;
jest.mock('./appSettings', () => ({ useAppSettings: () => mockSettings }));
jest.mock('@/session/userContext', () => ({ useUser: () => ({ userState: 'onboarded' }) }));

const settings = (christmas?: boolean) => ({
  data: christmas === undefined ? undefined : { festivities: { christmas } },
});

/**
 * Starts the app and returns its appearance mode. `last` is the cached setting for Christmas from
 * the last run, or undefined if the cache was deleted. `isChristmas` is the current setting.
 */
async function run(last: boolean | undefined, isChristmas: boolean) {
  mockSettings = { ...settings(last), isFetchedAfterMount: false };
  const look = () => {
    useChristmasMode();
    return useChangeAppearanceMode().appearanceMode;
  };
  const { result, rerender, unmount } = await renderHook(look, { wrapper: AppearanceProvider });
  mockSettings = { ...settings(isChristmas), isFetchedAfterMount: true };
  await rerender({});
  await unmount();
  return result.current;
}

test.each(['light', 'dark', 'auto'])(
  'the appearance mode is %s again after Christmas, even if the app wasn’t opened for weeks',
  async mode => {
    storage.set(APPEARANCE_MODE, mode);
    expect(await run(false, true)).toBe('dark');
    expect(await run(true, true)).toBe('dark');
    expect(await run(undefined, true)).toBe('dark');
    expect(await run(undefined, false)).toBe(mode);
    expect(await run(false, false)).toBe(mode);
  },
);
