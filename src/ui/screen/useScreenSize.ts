import { useLayoutEffect } from 'react';
import { Platform, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { createAtom, useAtom } from '@/core/atom';
import { type Insets, settleInsets } from './insets';

/**
 * Height of the app on Android, in points. The height that React Native reports can include system
 * bars.
 */
export const androidHeightAtom = createAtom<number | undefined>(undefined);

const insetsAtom = createAtom<Insets>({ top: 0, bottom: 0, left: 0, right: 0 });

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
