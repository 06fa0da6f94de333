import { useEffect, useEffectEvent, useRef } from 'react';
import { APPEARANCE_MODE_PREVIOUS } from '@/core/storageKeys';
import { storage } from '@/platform/storage';
import { useUser } from '@/session/userContext';
import { useChangeAppearanceMode } from '@/ui/theme/appearance';
import { switchForChristmas } from '../rules/christmasMode';
import { useAppSettings } from './appSettings';

/** Switches to dark mode at Christmas, and back to the guest's own appearance afterwards. */
export function useChristmasMode() {
  const { userState } = useUser();
  const { appearanceMode, changeAppearanceMode } = useChangeAppearanceMode();
  const { data, isFetchedAfterMount } = useAppSettings();
  const now = data?.festivities?.christmas ?? false;
  // True if it was Christmas at the last check. At the start, this comes from the cached settings
  // of the last run.
  const before = useRef(now);

  const isReady = userState !== 'initial' && isFetchedAfterMount && data !== undefined;
  const follow = useEffectEvent(() => {
    const previous = storage.get(APPEARANCE_MODE_PREVIOUS);
    const change = switchForChristmas({
      before: before.current,
      now,
      mode: appearanceMode,
      previous,
    });
    before.current = now;
    if (!change) return;
    if (change.previous) storage.set(APPEARANCE_MODE_PREVIOUS, change.previous);
    else storage.remove(APPEARANCE_MODE_PREVIOUS);
    changeAppearanceMode(change.mode);
  });
  useEffect(() => {
    if (isReady) follow();
  }, [isReady, now]);
}
