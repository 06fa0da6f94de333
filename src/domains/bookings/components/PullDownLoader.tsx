import { View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
} from 'react-native-reanimated';
import { useStateFromSharedValue } from '@/core/useStateFromSharedValue';
import { Loader } from '@/ui/illustrations/Loader';

/** Comes into sight while the list is pulled below its top, from 50 to 60 points. */
export function PullDownLoader({
  offset,
  color,
}: {
  offset: SharedValue<number>;
  color?: 'white';
}) {
  // Unseen it would still turn, and keep the phone busy for as long as the app is open.
  const pulled = useDerivedValue(() => offset.get() < 0);
  const isPulled = useStateFromSharedValue(pulled, false);
  const visible = useAnimatedStyle(() => ({
    opacity: Math.min(1, Math.max(0, -5 - offset.get() / 10)),
  }));
  return (
    <View style={{ height: 0, alignItems: 'center', zIndex: 1, pointerEvents: 'none' }}>
      <Animated.View style={visible}>
        {isPulled && <Loader size={48} color={color} />}
      </Animated.View>
    </View>
  );
}
