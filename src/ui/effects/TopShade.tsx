import { View } from 'react-native';
import { gradient } from '../theme/gradient';

/** Darkens the top of an image or map, so that a white title is readable there. */
export const TopShade = ({ height, strength = 0.4 }: { height: number; strength?: number }) => (
  <View
    style={[
      { position: 'absolute', top: 0, left: 0, right: 0, height, pointerEvents: 'none' },
      gradient(180, `rgba(0, 0, 0, ${strength})`, 'rgba(0, 0, 0, 0)'),
    ]}
  />
);
