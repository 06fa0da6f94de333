import type { ReactNode } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { useDeviceInfo } from '@/core/useDeviceInfo';
import { useScreenSize } from '../screen/useScreenSize';
import { BASELINE_INSET, columnInset, type Space, spaceDefaults } from '../theme/scales';

interface Props extends Pick<ScrollViewProps, 'role' | 'aria-label'> {
  gap?: Space;
  children: ReactNode;
}

/** Things to choose from, side by side: they scroll as far as the edges of the screen. */
export function TileRow({ gap = 's', ...rest }: Props) {
  const { width } = useScreenSize();
  const { isTablet } = useDeviceInfo();
  const side = columnInset(width, isTablet);
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      // By itself a phone's row takes the first tap beside a field, only to close the keyboard.
      keyboardShouldPersistTaps="handled"
      style={{ marginHorizontal: -side }}
      contentContainerStyle={{ gap: spaceDefaults[gap], paddingHorizontal: side - BASELINE_INSET }}
      {...rest}
    />
  );
}
