import { type Ref, useImperativeHandle } from 'react';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withSpring,
} from 'react-native-reanimated';
import { CustomIcon, DotBadge, type IconName } from '../icons/CustomIcon';
import { useTheme } from '../theme/ThemeProvider';
import type { ColorKey } from '../theme/themes';
import { TovemaPressable, type TovemaPressableProps } from './TovemaPressable';

export interface RoundIconButtonHandle {
  /** Swings the icon like a bell. */
  clingBell(): void;
}

interface Props extends Omit<TovemaPressableProps, 'ref' | 'children'> {
  ref?: Ref<RoundIconButtonHandle>;
  icon: IconName;
  /** Text for screen readers, because they can't read an icon. */
  'aria-label': string;
  iconColor?: ColorKey;
  showBadge?: boolean;
}

/** First part of the bell animation, which tilts the icon slowly to one side. */
const lean = { mass: 1, damping: 7, stiffness: 18, overshootClamping: true };
/**
 * Second part of the bell animation, which lets the icon swing back. `energyThreshold` ends the
 * animation when the icon swings by less than 0.13 % of the starting angle.
 */
const swing = { mass: 3, damping: 3, stiffness: 100, energyThreshold: (0.004 / Math.PI) ** 2 };

/** Shows a round icon button, which can float above the content of a screen. */
export function RoundIconButton({
  ref,
  icon,
  iconColor = 'primary',
  showBadge = false,
  style,
  ...rest
}: Props) {
  const { colors } = useTheme();
  const angle = useSharedValue(0);
  const turned = useAnimatedStyle(() => ({ transform: [{ rotate: `${angle.get()}rad` }] }));

  useImperativeHandle(
    ref,
    () => ({
      clingBell: () => angle.set(withSequence(withSpring(Math.PI / 4, lean), withSpring(0, swing))),
    }),
    [angle],
  );

  return (
    <TovemaPressable
      hitSlop={10}
      {...rest}
      style={[
        {
          width: 40,
          height: 40,
          borderRadius: 20,
          alignItems: 'center',
          justifyContent: 'center',
          backgroundColor: colors.white,
          boxShadow: '0px 5px 16px rgba(0, 0, 0, 0.08)',
          elevation: 5,
          zIndex: 6,
        },
        style,
      ]}
    >
      <Animated.View style={turned}>
        <CustomIcon name={icon} color={iconColor} />
      </Animated.View>
      {showBadge && (
        <DotBadge
          borderSize={2}
          style={{ position: 'absolute', top: 9, right: 9, borderColor: colors.white }}
        />
      )}
    </TovemaPressable>
  );
}
