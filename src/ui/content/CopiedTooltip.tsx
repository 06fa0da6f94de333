import { type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';

import { CustomIcon } from '../icons/CustomIcon';
import { Text } from '../text/Text';
import { useBrand, useTheme } from '../theme/ThemeProvider';
import type { ColorKey } from '../theme/themes';

/** Milliseconds for which it stays. */
const TOOLTIP_DURATION_MS = 2000;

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
  /** Each press begins its time anew. */
  const [press, setPress] = useState(0);
  useEffect(() => {
    if (press === 0) return;
    const timer = setTimeout(setPress, TOOLTIP_DURATION_MS, 0);
    return () => clearTimeout(timer);
  }, [press]);
  useImperativeHandle(ref, () => ({ show: () => setPress(latest => latest + 1) }), []);

  if (press === 0) return null;
  return (
    <Animated.View
      entering={FadeIn}
      exiting={FadeOut}
      aria-live="polite"
      style={{
        position: 'absolute',
        bottom: '100%',
        zIndex: 99,
        elevation: 10,
        alignSelf: 'center',
        alignItems: 'center',
        pointerEvents: 'none',
      }}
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
