import { useId } from 'react';
import { View } from 'react-native';
import { Defs, LinearGradient, Path, Stop, Svg } from 'react-native-svg';
import { useMetrics } from '@/analytics/metrics';
import { useText } from '@/i18n/texts';
import { setting } from '@/platform/build';
import { links } from '@/platform/links';
import { TovemaPressable } from '@/ui/buttons/TovemaPressable';
import { TovemaImage } from '@/ui/images/TovemaImage';
import { usePictureGround } from '@/ui/images/usePictureGround';
import { Text } from '@/ui/text/Text';
import { useSelectedAppearanceMode } from '@/ui/theme/appearance';
import { gradient } from '@/ui/theme/gradient';
import { useTheme } from '@/ui/theme/ThemeProvider';

const shade = (alpha: number) => `rgba(0, 0, 0, ${alpha})`;

/**
 * Shows a preview image of the video about the digital key. A tap opens the video outside the app.
 */
export function KeyVideo() {
  const text = useText();
  const { space } = useTheme();
  const { logEvent } = useMetrics();
  const isDark = useSelectedAppearanceMode() === 'dark';
  const backgroundColor = usePictureGround();
  const watch = () => {
    logEvent('LockKeyWatchVideo');
    links.open(text('app.key.instructionVideoURL'));
  };
  return (
    <View style={{ borderRadius: 12, overflow: 'hidden', backgroundColor }}>
      <TovemaImage
        remoteSource={setting('KEY_VIDEO_IMAGE')}
        style={{ width: '100%', aspectRatio: 1.6 }}
      />
      <View
        style={[
          { position: 'absolute', inset: 0, pointerEvents: 'none' },
          gradient(180, shade(0), shade(0), shade(0.1), shade(0.8)),
        ]}
      />
      <TovemaPressable
        role="link"
        hitSlop={20}
        onPress={watch}
        style={{
          position: 'absolute',
          left: space.m,
          bottom: space.m,
          flexDirection: 'row',
          alignItems: 'center',
          gap: space.m,
        }}
      >
        <View
          style={{
            width: 40,
            height: 40,
            borderRadius: 20,
            alignItems: 'center',
            justifyContent: 'center',
            paddingLeft: 3,
            backgroundColor: 'white',
          }}
        >
          <PlayButtonSvg />
        </View>
        <Text bold color={isDark ? 'black' : 'white'}>
          {text('app.key.instructionVideoLabel')}
        </Text>
      </TovemaPressable>
    </View>
  );
}

function PlayButtonSvg() {
  const id = useId();
  const { colors } = useTheme();
  return (
    <Svg width={13} height={16} viewBox="0 0 13 16">
      <Defs>
        <LinearGradient
          id={id}
          gradientUnits="userSpaceOnUse"
          x1={0.5}
          y1={0.687}
          x2={14.925}
          y2={12.894}
        >
          <Stop offset={0} stopColor={colors.gradientPrimary1} />
          <Stop offset={0.495} stopColor={colors.gradientPrimary2} />
          <Stop offset={1} stopColor={colors.gradientPrimary3} />
        </LinearGradient>
      </Defs>
      <Path
        d="M0 2v12a1.5 1.5 0 0 0 2.3 1.26l9.4-6a1.5 1.5 0 0 0 0-2.52l-9.4-6A1.5 1.5 0 0 0 0 2Z"
        fill={`url(#${id})`}
      />
    </Svg>
  );
}
