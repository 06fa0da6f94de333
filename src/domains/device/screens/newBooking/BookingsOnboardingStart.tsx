import { useContext, useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import Animated, {
  Easing,
  SlideInDown,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { BookingCard } from '@/domains/bookings';
import { format, useText } from '@/i18n/texts';
import { useGetPark } from '@/records/park';
import { useListedPark } from '@/records/parks';
import type { ReservationRecord } from '@/records/reservationRecord';
import { TovemaPressable } from '@/ui/buttons/TovemaPressable';
import { ConfettiContext } from '@/ui/effects/confetti/ConfettiProvider';
import { CustomIcon } from '@/ui/icons/CustomIcon';
import { Loader } from '@/ui/illustrations/Loader';
import { Picture } from '@/ui/images/Picture';
import { usePicture } from '@/ui/images/usePicture';
import { ease, useSpring } from '@/ui/motion/animations';
import { Column } from '@/ui/screen/Column';
import { useScreenSize } from '@/ui/screen/useScreenSize';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/ThemeProvider';
import type { Palette } from '@/ui/theme/themes';

interface Props {
  reservation: ReservationRecord | undefined;
  useMock: boolean;
  isLoading: boolean;
  onNextPress: () => void;
}

/**
 * Time for which only the park’s image is visible before the booking’s card appears, in
 * milliseconds.
 */
const PARK_IMAGE_DURATION_MS = 500;

const fade = { duration: 500 };
const fill = { position: 'absolute', inset: 0 } as const;

/** Shows an image of the park. After a moment, the booking's card slides in over the image. */
export function BookingsOnboardingStart({ reservation, useMock, isLoading, onNextPress }: Props) {
  const { colors, space } = useTheme();
  const { width, height } = useScreenSize();
  const { parkCode } = reservation ?? {};
  const { data: park } = useGetPark({ parkCodeOverride: parkCode });
  const parkName = useListedPark({ parkCode })?.name ?? '';
  const { spawn } = useContext(ConfettiContext);
  const picture = usePicture((reservation && park?.images?.[0]) || null, 'xxl');
  const [isShown, setShown] = useState(false);
  const hasBooking = reservation !== undefined;

  const shown = useSharedValue(0);
  const veil = useSharedValue(0);
  const rise = useSharedValue(0);
  const scale = useSharedValue(0);

  const celebrate = useEffectEvent(() => {
    veil.set(withTiming(1, fade));
    rise.set(withSpring(1, { damping: 15 }));
    scale.set(withTiming(1, { ...fade, easing: ease }));
    spawn(burst(colors, height));
  });
  useEffect(() => {
    if (!isShown || !hasBooking) return;
    shown.set(withTiming(1, fade));
    const timer = setTimeout(celebrate, PARK_IMAGE_DURATION_MS);
    return () => clearTimeout(timer);
  }, [isShown, hasBooking, shown]);

  const shownStyle = useAnimatedStyle(() => ({ opacity: shown.get() }));
  const veilStyle = useAnimatedStyle(() => ({ opacity: veil.get() }));
  // The card moves from below the screen to a little above its middle.
  const cardStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: height - rise.get() * (height / 2 + 200) }, { scale: scale.get() }],
  }));

  return (
    <View style={{ flex: 1, overflow: 'hidden', backgroundColor: 'black' }}>
      {picture && (
        <Animated.View style={[fill, shownStyle]}>
          <Picture source={picture} width={width} height={height} onLoad={() => setShown(true)} />
          {/* The blur of an image can't be animated, so a blurred copy fades in above it. */}
          <Animated.View style={[fill, veilStyle]}>
            <Picture source={picture} width={width} height={height} blur={10} />
            <View style={{ ...fill, backgroundColor: 'black', opacity: 0.5 }} />
          </Animated.View>
        </Animated.View>
      )}
      {reservation && (
        <Animated.View style={[{ position: 'absolute', left: 0, right: 0 }, cardStyle]}>
          <Column style={{ paddingHorizontal: space.l }}>
            <BookingCard reservations={[reservation]} type="Onboarding" useMock={useMock} />
          </Column>
        </Animated.View>
      )}
      {reservation && <Panel parkName={parkName} onNextPress={onNextPress} />}
      <BookingsLoader isLoading={isLoading} />
    </View>
  );
}

const burst = (colors: Palette, height: number) => ({
  amountOfParticles: 50,
  origin: { x: -20, y: 0.75 * height },
  size: { min: 10, max: 15 },
  angle: { value: 60, deviationPercentage: 40 },
  flyTravel: { min: 200, max: 600 },
  fallTravel: { min: 20, max: 200 },
  fallDuration: { value: 2000, deviationPercentage: 0.2 },
  flyDuration: { value: 500, deviationPercentage: 0.2 },
  fadeDuration: { value: 1500, deviationPercentage: 0.2 },
  colors: [
    colors.gradientPrimary1,
    colors.gradientPrimary1_1,
    colors.gradientPrimary1_2,
    colors.gradientPrimary2,
    colors.gradientPrimary2_1,
    colors.gradientPrimary2_2,
    colors.gradientPrimary3,
  ],
  delay: { min: 200, max: 800 },
  useHaptics: true,
});

const arrival = SlideInDown.delay(3000).duration(1000).easing(Easing.out(Easing.exp));

function Panel({ parkName, onNextPress }: { parkName: string; onNextPress: () => void }) {
  const text = useText();
  const { colors, space } = useTheme();
  const { insets } = useScreenSize();
  return (
    <Animated.View
      entering={arrival}
      style={{
        position: 'absolute',
        left: 0,
        right: 0,
        bottom: 0,
        minHeight: 200 + space.xxl,
        padding: space.xxl,
        paddingBottom: space.xxl + insets.bottom,
        borderTopLeftRadius: space.xxl,
        borderTopRightRadius: space.xxl,
        backgroundColor: colors.white,
      }}
    >
      <Column style={{ gap: space.m }}>
        <Text size="xl" bold role="heading">
          {text('app.bookingsOnboarding.start.title')}
        </Text>
        <Text color="dark">{format(text('app.bookingsOnboarding.start.subTitle'), parkName)}</Text>
        <TovemaPressable
          testID="next-page"
          aria-label={text('app.onboarding.nextSlide')}
          onPress={onNextPress}
          style={{
            alignSelf: 'flex-end',
            alignItems: 'center',
            justifyContent: 'center',
            width: 50,
            height: 50,
            borderRadius: 25,
            backgroundColor: colors.primary,
          }}
        >
          <CustomIcon name="forward" size="m" color="white" />
        </TovemaPressable>
      </Column>
    </Animated.View>
  );
}

function BookingsLoader({ isLoading }: { isLoading: boolean }) {
  const text = useText();
  const { space } = useTheme();
  const opacity = useSpring(isLoading ? 0.8 : 0);
  const style = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return (
    <Animated.View
      aria-hidden={!isLoading}
      style={[
        fill,
        {
          zIndex: 1000,
          pointerEvents: 'none',
          alignItems: 'center',
          justifyContent: 'center',
          gap: space.l,
          backgroundColor: 'rgba(0, 0, 0, 0.8)',
        },
        style,
      ]}
    >
      <Loader color="white" />
      <Text style={{ color: 'white' }}>{text('app.bookingsOnboarding.start.loading')}</Text>
    </Animated.View>
  );
}
