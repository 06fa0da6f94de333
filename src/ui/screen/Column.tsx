import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { SCREEN_CONTAINER_MAX_WIDTH } from '../theme/scales';

interface Props {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/**
 * Limits the width of its content on a tablet. Use it in bottom sheets and in screens without a
 * scroll view.
 */
export const Column = ({ children, style }: Props) => (
  <View
    style={[{ width: '100%', maxWidth: SCREEN_CONTAINER_MAX_WIDTH, alignSelf: 'center' }, style]}
  >
    {children}
  </View>
);
