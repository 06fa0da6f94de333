import type { ImageRequireSource } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { TovemaImage } from '@/ui/images/TovemaImage';

const wing: ImageRequireSource = require('@/assets/cake/wing.svg');

interface Props {
  /** Image of the mascot without its wings. */
  picture: ImageRequireSource;
  width: number;
  /** Angle of the wings, in degrees. */
  wave: SharedValue<number>;
}

/** Size of the mascot’s drawing. `shoulder` is a position in this drawing. */
const SIZE = { width: 400, height: 480 };
/** Position of the shoulder, around which the wing turns. */
const shoulder = { x: 318, y: 270 };
const inWing = { x: 40, y: 50, width: 120, height: 200 };

export function Mascot({ picture, width, wave }: Props) {
  const unit = width / SIZE.width;
  const height = unit * SIZE.height;
  const raised = useAnimatedStyle(() => ({ transform: [{ rotate: `${-wave.get()}deg` }] }));
  const place = {
    position: 'absolute',
    left: unit * (shoulder.x - inWing.x),
    top: unit * (shoulder.y - inWing.y),
    transformOrigin: `${unit * inWing.x}px ${unit * inWing.y}px`,
  } as const;
  const size = { width: unit * inWing.width, height: unit * inWing.height };

  return (
    <Animated.View style={{ width, height }}>
      <TovemaImage localSource={picture} style={{ width, height }} />
      {[1, -1].map(side => (
        <Animated.View
          key={side}
          style={{ position: 'absolute', width, height, transform: [{ scaleX: side }] }}
        >
          <Animated.View style={[place, raised]}>
            <TovemaImage localSource={wing} style={size} />
          </Animated.View>
        </Animated.View>
      ))}
    </Animated.View>
  );
}
