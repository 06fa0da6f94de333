import { View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { spaceDefaults } from '@/ui/theme/scales';
import type { MapMarker } from '../../rules/marker';

const appear = FadeIn.duration(240);
const disappear = FadeOut.duration(240);

/** Shows a coloured dot for each type of waste that a waste point accepts. */
export const WasteDots = ({ types }: { types: NonNullable<MapMarker['types']> }) => (
  <Animated.View
    entering={appear}
    exiting={disappear}
    style={{ flexDirection: 'row', justifyContent: 'center', transform: [{ translateY: -2 }] }}
  >
    {types.map(({ color, label }) => (
      <View
        key={label}
        style={{
          width: 3,
          height: 3,
          borderRadius: 1.5,
          marginHorizontal: spaceDefaults.s / 5,
          backgroundColor: color,
        }}
      />
    ))}
  </Animated.View>
);
