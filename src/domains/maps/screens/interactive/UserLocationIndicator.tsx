import { useEffect } from 'react';
import { Platform } from 'react-native';
import Animated, {
  IOSReferenceFrame,
  SensorType,
  useAnimatedProps,
  useAnimatedSensor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { Circle, ClipPath, Defs, Polygon, RadialGradient, Stop, Svg } from 'react-native-svg';
import type { Position } from '@/platform/location';
import { MapAnchor } from '@/platform/map';
import { ease, useLoop } from '@/ui/motion/animations';
import { useTheme } from '@/ui/theme/ThemeProvider';

const SIZE = 108;
const MIDDLE = SIZE / 2;
/**
 * Largest radius of the dot at the guest's position, in points. The dot pulsates while the position
 * is accurate.
 */
const MAX_SIZE_INNER_CIRCLE = 7.2;
const MIN_SIZE_INNER_CIRCLE = MAX_SIZE_INNER_CIRCLE / 1.3;
const AVG_SIZE_INNER_CIRCLE = (MAX_SIZE_INNER_CIRCLE + MIN_SIZE_INNER_CIRCLE) / 2;
/** Error below which a position counts as accurate, in metres. */
const USER_LOCATION_ACCURACY_THRESHOLD = 20;
/**
 * Angle between north-west and west, in radians. The cone is drawn towards the north-west, but an
 * iPhone's sensor reports 0 when the phone points west.
 */
const CORRECTION_FOR_NORTH = Math.PI / 4;

/**
 * Angle that is subtracted from the sensor's value, in radians. An Android phone reports a quarter
 * turn more than an iPhone that points in the same direction.
 */
const TURN_OF_ZERO = Platform.OS === 'android' ? Math.PI / 2 : 0;
const northwards = {
  interval: 'auto',
  iosReferenceFrame: IOSReferenceFrame.XTrueNorthZVertical,
} as const;

const AnimatedCircle = Animated.createAnimatedComponent(Circle);
const whole = { position: 'absolute', width: SIZE, height: SIZE } as const;

/** Shows the guest's position and the direction of the phone. */
export function UserLocationIndicator({ position }: { position: Position }) {
  const { colors } = useTheme();
  const { accuracy, latitude, longitude } = position;
  const isAccurate = (accuracy || 999) < USER_LOCATION_ACCURACY_THRESHOLD;
  const breath = useLoop({ duration: 1400, easing: ease });
  const sensor = useAnimatedSensor(SensorType.ROTATION, northwards);
  const coneOpacity = useSharedValue(0);

  useEffect(() => {
    coneOpacity.set(withTiming(isAccurate ? 0.5 : 0, { duration: 800, easing: ease }));
  }, [coneOpacity, isAccurate]);

  const cone = useAnimatedStyle(() => {
    const { yaw } = sensor.sensor.get();
    const compass = yaw ? yaw - TURN_OF_ZERO : CORRECTION_FOR_NORTH;
    return {
      opacity: coneOpacity.get(),
      transform: [{ rotate: `${-compass - CORRECTION_FOR_NORTH}rad` }],
    };
  });
  const dot = useAnimatedProps(() => ({
    r: isAccurate
      ? MIN_SIZE_INNER_CIRCLE + breath.get() * (MAX_SIZE_INNER_CIRCLE - MIN_SIZE_INNER_CIRCLE)
      : AVG_SIZE_INNER_CIRCLE,
  }));

  return (
    <MapAnchor latitude={latitude} longitude={longitude} level={4}>
      <Animated.View testID="user-location" style={{ width: SIZE, height: SIZE }}>
        <Animated.View style={[whole, cone]}>
          <Svg width={SIZE} height={SIZE}>
            <Defs>
              <RadialGradient
                id="cone"
                gradientUnits="userSpaceOnUse"
                cx={MIDDLE}
                cy={MIDDLE}
                r={MIDDLE}
              >
                <Stop offset={0} stopColor={colors.tertiary} />
                <Stop offset={0.5} stopColor={colors.tertiary} stopOpacity={0.38} />
                <Stop offset={1} stopColor={colors.tertiary} stopOpacity={0} />
              </RadialGradient>
              <ClipPath id="wedge">
                <Polygon points="0,0 38,0 54,45 45,54 0,38" />
              </ClipPath>
            </Defs>
            <Circle cx={MIDDLE} cy={MIDDLE} r={MIDDLE} fill="url(#cone)" clipPath="url(#wedge)" />
          </Svg>
        </Animated.View>
        <Svg width={SIZE} height={SIZE} style={whole}>
          <Circle cx={MIDDLE} cy={MIDDLE + 2} r={10} fill="rgba(0, 0, 0, 0.12)" />
          <Circle cx={MIDDLE} cy={MIDDLE} r={9} fill="#FFFFFF" />
          <AnimatedCircle
            animatedProps={dot}
            cx={MIDDLE}
            cy={MIDDLE}
            fill={isAccurate ? colors.tertiary : colors.gray}
          />
        </Svg>
      </Animated.View>
    </MapAnchor>
  );
}
