import { useState } from 'react';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useAtom } from '@/core/atom';
import { useText } from '@/i18n/texts';
import { deviceInfo } from '@/platform/deviceInfo';
import { TovemaPressable } from '@/ui/buttons/TovemaPressable';
import { TovemaImage } from '@/ui/images/TovemaImage';
import { useSpring } from '@/ui/motion/animations';
import type { EggProps } from '@/ui/slots';
import { easterStatusAtom, findEgg, isCounted } from './hunt';
import { EGG, eggSVGs, tilt } from './pictures';

/** Shows a hidden Easter egg while an egg hunt is in progress. */
export function Egg(props: EggProps) {
  const isUnderWay = useAtom(easterStatusAtom) === 'IN_PROGRESS';
  return useAtom(isCounted) && isUnderWay && <HiddenEgg {...props} />;
}

const spring = { damping: 20, stiffness: 90, mass: 1 };
/**
 * Size of the area in which the egg is visible, in points. The rest of the egg is cut off, as if
 * the parent’s edge covered it.
 */
const NEST = { width: 90, height: 60 };

const hide = (chance: number) => ({
  isThere: Math.random() < chance,
  picked: Math.floor(Math.random() * eggSVGs.length),
  tilt: tilt(),
  drop: Math.random() * 20,
});

function HiddenEgg({ chance = 1, bottom = false }: EggProps) {
  const text = useText();
  const [egg] = useState(() => hide(chance));
  const [stage, setStage] = useState<'hidden' | 'found' | 'gone'>('hidden');
  const isHidden = stage === 'hidden';
  const vanish = () => setStage('gone');
  const scale = useSpring(isHidden ? 1 : 0.05, spring, isHidden ? undefined : vanish);
  const look = useAnimatedStyle(() => ({
    transform: [
      { translateY: 12 + egg.drop },
      { translateX: 24 },
      { rotate: egg.tilt },
      { scale: scale.get() },
    ],
  }));
  if (!egg.isThere || stage === 'gone') return null;

  const find = () => {
    // End-to-end tests have no animations, so the egg disappears immediately there.
    setStage(deviceInfo.isTestRunner ? 'gone' : 'found');
    findEgg(egg);
  };
  return (
    <TovemaPressable
      testID="egg"
      aria-label={text('app.festivities.easter')}
      disabled={!isHidden}
      activeOpacity={1}
      onPress={find}
      style={{
        position: 'absolute',
        right: 30,
        ...(bottom ? { bottom: 0 } : { top: -NEST.height }),
        ...NEST,
        overflow: 'hidden',
      }}
    >
      <Animated.View style={[{ ...EGG, transformOrigin: [28, 48, 0] }, look]}>
        <TovemaImage localSource={eggSVGs[egg.picked]} style={EGG} />
      </Animated.View>
    </TovemaPressable>
  );
}
