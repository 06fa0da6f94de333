import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';

import { CustomIcon } from '../icons/CustomIcon';
import { Text } from '../text/Text';
import { useBrand, useTheme } from '../theme/ThemeProvider';
import type { ColorKey } from '../theme/themes';

/** Milliseconds for which it stays. */
const STAY = 2000;

export interface CopiedTooltipHandle {
  show(): void;
}

interface Props {
  ref?: Ref<CopiedTooltipHandle>;
  text: string;
}

/** Stands for a moment above whatever it lies in, and tells that this has been copied. */
export function CopiedTooltip({ ref, text }: Props) {
  const { colors, space } = useTheme();
  const { brandSelect } = useBrand();
  const opacity = useSharedValue(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  useImperativeHandle(
    ref,
    () => ({
      show() {
        clearTimeout(timer.current);
        opacity.set(withSpring(1));
        timer.current = setTimeout(() => opacity.set(withTiming(0)), STAY);
      },
    }),
    [opacity],
  );
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  return (
    <Animated.View
      style={[
        {
          position: 'absolute',
          bottom: '100%',
          zIndex: 99,
          elevation: 10,
          alignSelf: 'center',
          alignItems: 'center',
          pointerEvents: 'none',
        },
        fade,
      ]}
    >
      <View
        style={{
          flexDirection: 'row',
          alignItems: 'center',
          gap: space.s,
          paddingHorizontal: space.m,
          paddingVertical: space.s,
          borderRadius: 4,
          backgroundColor: colors.black,
        }}
      >
        {/* The second brand's primary colour is that of the box. */}
        <CustomIcon
          name="check-mark"
          size="xs"
          color={brandSelect<ColorKey>({ TVK: 'primary', ORX: 'white' })}
        />
        <Text size="s" color="white">
          {text}
        </Text>
      </View>
      <View
        style={{
          borderLeftWidth: 5,
          borderRightWidth: 5,
          borderTopWidth: 4,
          borderLeftColor: 'transparent',
          borderRightColor: 'transparent',
          borderTopColor: colors.black,
        }}
      />
    </Animated.View>
  );
}
