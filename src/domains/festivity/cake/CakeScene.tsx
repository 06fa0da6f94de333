import { useEffect, useState } from 'react';
import { View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { spaceDefaults } from '@/ui/theme/scales';
import { BackgroundWall } from './BackgroundWall';
import { Cake } from './Cake';
import { CakeNumbers } from './CakeNumbers';
import { Candle } from './Candle';
import { placeCandles } from './game';
import { Serpentines } from './Serpentines';
import type { getStage } from './stage';
import type { useBlowing } from './useBlowing';

type Game = ReturnType<typeof useBlowing>;

interface Props {
  stage: ReturnType<typeof getStage>;
  game: Game;
  /**
   * Age that the guest has reached. It is undefined if the screen was opened without a birthday.
   */
  age?: number;
}

/**
 * Time in which the instructions and the paper streamers fade out after the candles have gone out,
 * in milliseconds.
 */
export const FADE = 1000;
export const useBurningFade = ({ burning }: Pick<Game, 'burning'>) =>
  useAnimatedStyle(() => ({ opacity: withTiming(burning.get() ? 1 : 0, { duration: FADE }) }));

/** Shows the cake in front of the wall, at the positions from `getStage`. */
export function CakeScene({ stage, game, age }: Props) {
  const { width, height, cakeWidth, cakeY, cakeTop, numbersTop, lift, scale } = stage;
  const { blowIntensity, blowProgress, burning, isBurning } = game;
  const side = spaceDefaults.l;
  const [candles] = useState(() => placeCandles(age, cakeWidth, 3 * side));
  const fade = useBurningFade(game);
  // Removes the paper streamers after they have faded out, because their animation would continue
  // invisibly.
  const [hasStreamers, setHasStreamers] = useState(true);
  useEffect(() => {
    if (isBurning) return;
    const timer = setTimeout(() => setHasStreamers(false), FADE);
    return () => clearTimeout(timer);
  }, [isBurning]);

  return (
    <View
      style={{
        width,
        height,
        alignItems: 'center',
        transformOrigin: 'top',
        transform: [{ translateY: -lift * scale }, { scale }],
        pointerEvents: 'none',
      }}
    >
      <BackgroundWall width={width} />
      <Animated.View style={[{ position: 'absolute', left: -0.2 * width, top: -40 }, fade]}>
        {hasStreamers && <Serpentines width={width} />}
      </Animated.View>
      <View style={{ position: 'absolute', top: cakeTop, width: cakeWidth, height: cakeWidth }}>
        <Cake width={cakeWidth} burning={burning} />
      </View>
      <View
        style={{
          position: 'absolute',
          left: side + (width - cakeWidth) / 2,
          top: side + cakeY - 115,
          transformOrigin: 'top left',
          transform: [{ rotate: '0.02rad' }],
        }}
      >
        {candles.map((candle, index) => (
          <Candle
            key={index}
            {...candle}
            index={index}
            cakeY={cakeY}
            cakeWidth={cakeWidth}
            blowIntensity={blowIntensity}
            blowProgress={blowProgress}
            burning={burning}
          />
        ))}
        <View style={{ position: 'absolute', top: numbersTop }}>
          <CakeNumbers number={age ?? 0} cakeWidth={cakeWidth} burning={burning} />
        </View>
      </View>
    </View>
  );
}
