import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { SCREEN_CONTAINER_MAX_WIDTH } from '../theme/scales';

interface Props {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Keeps content together on a tablet, where nothing else does: in a sheet, or without a scroll view. */
export const Column = ({ children, style }: Props) => (
  <View
    style={[{ width: '100%', maxWidth: SCREEN_CONTAINER_MAX_WIDTH, alignSelf: 'center' }, style]}
  >
    {children}
  </View>
);
