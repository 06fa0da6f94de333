import type { ReactNode } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { useDeviceInfo } from '@/core/useDeviceInfo';
import { useScreenSize } from '../screen/useScreenSize';
import { BASELINE_INSET, columnInset, type Space, spaceDefaults } from '../theme/scales';

interface Props extends Pick<ScrollViewProps, 'role' | 'aria-label'> {
  gap?: Space;
  children: ReactNode;
}

/** Lists options side by side. The list is as wide as the screen, and scrolls horizontally. */
export function TileRow({ gap = 's', ...rest }: Props) {
  const { width } = useScreenSize();
  const { isTablet } = useDeviceInfo();
  const side = columnInset(width, isTablet);
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      // Without this, the first tap on an option would only close the keyboard.
      keyboardShouldPersistTaps="handled"
      style={{ marginHorizontal: -side }}
      contentContainerStyle={{ gap: spaceDefaults[gap], paddingHorizontal: side - BASELINE_INSET }}
      {...rest}
    />
  );
}
