import { useLayoutEffect } from 'react';
import { Platform, useWindowDimensions } from 'react-native';
import { type EdgeInsets, useSafeAreaInsets } from 'react-native-safe-area-context';
import { createAtom, useAtom } from '@/app/core/atom';

/** Android's window size may count bars that the app does not get. The app's root writes this one. */
export const androidHeightAtom = createAtom<number | undefined>(undefined);

/** The insets that the app uses. They only grow: bars that hide for a moment move nothing. */
const insetsAtom = createAtom<EdgeInsets>({ top: 0, bottom: 0, left: 0, right: 0 });

/** A top inset that Android reports too small beside a tall navigation bar becomes this one. */
const ANDROID_TOP = 36;

export function settleInsets(stored: EdgeInsets, current: EdgeInsets, isAndroid: boolean) {
  const grows =
    current.bottom > stored.bottom || (current.top > stored.top && stored.top !== ANDROID_TOP);
  if (!grows) return stored;
  return isAndroid && current.bottom > 24 && current.top < 48
    ? { ...current, top: ANDROID_TOP }
    : current;
}

export function useScreenSize() {
  const window = useWindowDimensions();
  const height = useAtom(androidHeightAtom) ?? window.height;
  const insets = useAtom(insetsAtom);
  const current = useSafeAreaInsets();

  useLayoutEffect(() => {
    insetsAtom.set(settleInsets(insets, current, Platform.OS === 'android'));
  }, [insets, current]);

  return { height, width: window.width, insets, isLandscape: window.width > height };
}
