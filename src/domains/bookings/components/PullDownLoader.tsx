import { View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { Loader } from '@/app/components/illustrations/Loader';

/** Comes into sight while the list is pulled below its top, from 50 to 60 points. */
export function PullDownLoader({
  offset,
  color,
}: {
  offset: SharedValue<number>;
  color?: 'white';
}) {
  const visible = useAnimatedStyle(() => ({
    opacity: Math.min(1, Math.max(0, -5 - offset.get() / 10)),
  }));
  return (
    <View style={{ height: 0, alignItems: 'center', zIndex: 1, pointerEvents: 'none' }}>
      <Animated.View style={visible}>
        <Loader size={48} color={color} />
      </Animated.View>
    </View>
  );
}
