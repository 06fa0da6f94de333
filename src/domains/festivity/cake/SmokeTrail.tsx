/*
 * Lets a column of round gray puffs appear one after another above a blown-out candle, each of
 * which fades in and out once. The puffs themselves do not move: the smoke seems to rise because
 * higher puffs start later.
 */
import { useEffect, useState } from 'react';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { randomFloatBetween } from '@/core/random';

interface Place {
  startX: number;
  startY: number;
}

/** Returns the puffs of smoke above a candle. The higher a puff is, the larger it can be. */
function createTrail({ startX, startY }: Place) {
  // The puff with index 0 has radius 0 and is invisible. With 10 puffs, the one with index 5 has a
  // radius between 4 and 20 and starts after 500 ms.
  const count = 7 + Math.floor(randomFloatBetween(0, 10));
  return Array.from({ length: count }, (_, index) => ({
    x: startX + randomFloatBetween(-10, 10),
    y: startY - 10 * index,
    radius: (index / count) * randomFloatBetween(8, 40),
    opacity: randomFloatBetween(0.2, 0.7),
    delay: 100 * index,
    rise: randomFloatBetween(500, 1000),
    fade: randomFloatBetween(300, 1000),
  }));
}
type Puff = ReturnType<typeof createTrail>[number];

export function SmokeTrail(place: Place) {
  // Keeps the random trail between renders. Otherwise new values would restart the animations.
  const [trail] = useState(() => createTrail(place));
  return trail.map(puff => <SmokeTrailCircle key={puff.y} {...puff} />);
}

function SmokeTrailCircle({ x, y, radius, opacity, delay, rise, fade }: Puff) {
  const density = useSharedValue(0);
  useEffect(() => {
    const puff = withSequence(
      withTiming(opacity, { duration: rise }),
      withTiming(0, { duration: fade }),
    );
    density.set(withDelay(delay, puff));
  }, [density, opacity, delay, rise, fade]);
  const look = useAnimatedStyle(() => ({ opacity: density.get() }));
  return (
    <Animated.View
      style={[
        {
          position: 'absolute',
          left: x - radius,
          top: y - radius,
          width: 2 * radius,
          height: 2 * radius,
          borderRadius: radius,
          backgroundColor: '#B0B3B5',
        },
        look,
      ]}
    />
  );
}
