import { type RouteProp, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { View, type ViewStyle } from 'react-native';
import Animated, {
  SensorType,
  useAnimatedSensor,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import type { RootRoutes } from '@/core/routes';
import { StickyHeader } from '@/ui/headers/StickyHeader';
import { useScreenSize } from '@/ui/screen/useScreenSize';
import { Text } from '@/ui/text/Text';
import { useWayTo } from '../data/useWayTo';
import { toRadians } from '../rules/compass';

const DESTINATION_REACHED_MARGIN_IN_METERS = 10;
const LIME = '#00ff00';
const WHITE = '#ffffff';

const fill: ViewStyle = { position: 'absolute', inset: 0, alignItems: 'center' };
/** Position of the labels "N" and "DEST" above the ring. */
const label: ViewStyle = { position: 'absolute', top: -34 };

interface Props {
  route: RouteProp<RootRoutes, 'Compass'>;
}

/** Shows an arrow that points to the given coordinates while the phone turns and moves. */
export function Compass({ route }: Props) {
  const navigation = useNavigation();
  const { width, height } = useScreenSize();
  const { degrees, metres, lines } = useWayTo(route.params);
  const isReached = metres < DESTINATION_REACHED_MARGIN_IN_METERS && degrees !== 0;
  const size = Math.min(width - 40, height / 2);

  const { sensor } = useAnimatedSensor(SensorType.ROTATION);
  const ring = useAnimatedStyle(() => {
    const { yaw } = sensor.get();
    // Without a value from the sensor, north is at the top.
    return { transform: [{ rotate: `${yaw ? yaw + Math.PI / 2 : 0}rad` }] };
  });
  const direction = useSharedValue(0);
  useEffect(() => {
    direction.set(withSpring(toRadians(degrees)));
  }, [degrees, direction]);
  const destination = useAnimatedStyle(() => ({
    transform: [{ rotate: `${direction.get()}rad` }],
  }));

  return (
    <View style={{ flex: 1 }}>
      <StickyHeader title="Kompas" showClose navigation={navigation} />
      <View style={{ padding: 24, gap: 4 }}>
        {lines.map(line => (
          <Text key={line} style={{ color: WHITE }}>
            {line}
          </Text>
        ))}
      </View>
      <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
        <Animated.View style={[{ width: size, height: size }, ring]}>
          <View style={[fill, { borderWidth: 4, borderRadius: size / 2, borderColor: WHITE }]} />
          <View style={fill}>
            <Text bold style={[label, { color: '#ff3b30' }]}>
              N
            </Text>
          </View>
          <Animated.View style={[fill, { justifyContent: 'center' }, destination]}>
            <Text bold style={[label, { color: LIME }]}>
              DEST
            </Text>
            <View
              style={{
                position: 'absolute',
                top: -10,
                width: 24,
                height: 24,
                borderRadius: 12,
                backgroundColor: LIME,
              }}
            />
            <Svg width={160} height={200} viewBox="-80 -20 160 200">
              <Path
                d="M0 160V0L-56 64M0 0L56 64"
                fill="none"
                stroke={isReached ? LIME : WHITE}
                strokeWidth={32}
                strokeLinecap="round"
                strokeLinejoin="round"
              />
            </Svg>
          </Animated.View>
        </Animated.View>
      </View>
    </View>
  );
}
