import { type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';

import { CustomIcon } from '../icons/CustomIcon';
import { Text } from '../text/Text';
import { useBrand, useTheme } from '../theme/ThemeProvider';
import type { ColorKey } from '../theme/themes';

const TOOLTIP_DURATION_MS = 2000;

export interface CopiedTooltipHandle {
  show(): void;
}

interface Props {
  ref?: Ref<CopiedTooltipHandle>;
  text: string;
}

/** Confirms for a moment that a text has been copied. The tooltip appears above its parent. */
export function CopiedTooltip({ ref, text }: Props) {
  const { colors, space } = useTheme();
  const { brandSelect } = useBrand();
  /**
   * Number of calls of `show` since the tooltip was last hidden. 0 hides the tooltip. Each call
   * restarts the timer.
   */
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
        {/* Orlimont's tick is white, because the tooltip's background is already the brand's
            primary colour. */}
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
