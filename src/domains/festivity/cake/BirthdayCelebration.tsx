import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { View } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { useMetrics } from '@/analytics/metrics';
import frills from '@/assets/cake/birthday_frills.png';
import boomerang from '@/assets/cake/boomerang.mp4';
import boomerangOrlimont from '@/assets/cake/boomerang-orx.mp4';
import { useDeviceInfo } from '@/core/useDeviceInfo';
import { usePermissions } from '@/domains/device';
import { useText } from '@/i18n/texts';
import { LoopingVideo } from '@/platform/video';
import { Button } from '@/ui/buttons/Button';
import { HeaderGradient } from '@/ui/effects/HeaderGradient';
import { StickyHeader } from '@/ui/headers/StickyHeader';
import { useGetHeaderHeight } from '@/ui/headers/useGetHeaderHeight';
import { TovemaImage } from '@/ui/images/TovemaImage';
import { ScreenContainer } from '@/ui/screen/ScreenContainer';
import { useScreenSize } from '@/ui/screen/useScreenSize';
import { Text } from '@/ui/text/Text';
import { columnInset } from '@/ui/theme/scales';
import { useBrand, useTheme } from '@/ui/theme/ThemeProvider';

/** Minimum height of the window at which the video is shown, in points. */
const WITH_VIDEO = 600;

/**
 * Congratulates the guest with a video. It shows a dancing mascot in the Tovema app, and balloons
 * in the Orlimont app.
 */
export function BirthdayCelebration() {
  const text = useText();
  const { space } = useTheme();
  const { width, height } = useScreenSize();
  const headerHeight = useGetHeaderHeight();
  const { isTablet } = useDeviceInfo();
  const navigation = useNavigation();
  const { logEvent } = useMetrics();
  const { getMicrophonePermission } = usePermissions();
  const hasVideo = height >= WITH_VIDEO;

  useEffect(
    () => logEvent('BirthdayCurrentStep', { step: 3, screen_name: 'BirthdayCelebration' }),
    [logEvent],
  );
  const goOn = async () =>
    navigation.navigate((await getMicrophonePermission()) ? 'BirthdayCake' : 'MicPermission');

  return (
    <ScreenContainer>
      {hasVideo && <Party side={isTablet ? 0.44 * height : 0.9 * width} height={height / 2} />}
      <View
        style={{
          flex: hasVideo ? undefined : 1,
          margin: space.xxl,
          marginTop: hasVideo ? space.xxl : headerHeight + space.l,
          marginHorizontal: Math.max(space.xxl, columnInset(width, isTablet)),
        }}
      >
        <Text
          type="title"
          size="xl"
          bold
          useParser
          role="heading"
          style={{ marginBottom: space.m }}
        >
          {text('app.festivities.birthday.congratulations.title')}
        </Text>
        <Text
          color="dark"
          style={{ flex: hasVideo ? undefined : 1, lineHeight: 26, marginBottom: space.xxl }}
        >
          {text('app.festivities.birthday.congratulations.text')}
        </Text>
        <Button onPress={goOn}>
          <Button.Text>{text('app.festivities.birthday.congratulations.cta')}</Button.Text>
        </Button>
      </View>
      <View style={{ position: 'absolute', top: 0, left: 0, right: 0 }}>
        <StickyHeader transparent showClose onClose={() => navigation.navigate('BottomTabs')} />
      </View>
    </ScreenContainer>
  );
}

function Party({ side, height }: { side: number; height: number }) {
  const { brandSelect } = useBrand();
  const { space } = useTheme();
  // False while another screen covers this one. The video then pauses, because this screen stays
  // mounted.
  const isInSight = useIsFocused();
  const isCalm = useReducedMotion();
  const frillsWidth = (0.8 / 0.9) * side;
  const square = { position: 'absolute', width: side, height: side } as const;
  return (
    <View style={{ height, alignItems: 'center', justifyContent: 'center' }}>
      <HeaderGradient height={height} />
      <View
        style={[
          square,
          {
            borderRadius: space.l,
            backgroundColor: 'rgba(0, 0, 0, 0.2)',
            transform: [{ translateY: 8 }],
          },
        ]}
      />
      <View
        style={[
          square,
          {
            borderRadius: space.m,
            borderWidth: 6,
            borderColor: '#FFFFFF',
            overflow: 'hidden',
            backgroundColor: brandSelect({ TVK: '#2E9E7E', ORX: '#F9B88F' }),
            transform: [{ rotate: '-2deg' }],
          },
        ]}
      >
        <LoopingVideo
          url={brandSelect({ TVK: boomerang, ORX: boomerangOrlimont })}
          hasSound
          isPaused={!isInSight || isCalm}
        />
      </View>
      <TovemaImage
        localSource={frills}
        resizeMode="contain"
        containerStyle={{ position: 'absolute', pointerEvents: 'none' }}
        style={{ width: frillsWidth, height: frillsWidth / (301 / 340) }}
      />
    </View>
  );
}
