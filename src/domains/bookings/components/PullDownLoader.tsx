import { View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
} from 'react-native-reanimated';
import { useStateFromSharedValue } from '@/core/useStateFromSharedValue';
import { Loader } from '@/ui/illustrations/Loader';

/**
 * Shows a spinner while the guest pulls the list down. The spinner appears gradually while the list
 * is between 50 and 60 points down.
 */
export function PullDownLoader({
  offset,
  color,
}: {
  offset: SharedValue<number>;
  color?: 'white';
}) {
  // Renders the spinner only while the guest pulls the list down. Its animation would otherwise
  // also run while it is invisible.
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
