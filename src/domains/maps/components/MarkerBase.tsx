import { memo, type ReactNode } from 'react';
import { View } from 'react-native';
import Animated, {
  FadeIn,
  FadeOut,
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
  withSpring,
} from 'react-native-reanimated';
import { lightenDarkenColor } from '@/core/colors';
import { showAlert } from '@/platform/alert';
import { MapAnchor } from '@/platform/map';
import { CustomIcon } from '@/ui/icons/CustomIcon';
import { TovemaImage } from '@/ui/images/TovemaImage';
import { ease } from '@/ui/motion/animations';
import { Text } from '@/ui/text/Text';
import { useSelectedAppearanceMode } from '@/ui/theme/appearance';
import { gradient } from '@/ui/theme/gradient';
import { spaceDefaults } from '@/ui/theme/scales';
import { useTheme } from '@/ui/theme/ThemeProvider';
import type { ColorKey, Palette } from '@/ui/theme/themes';
import { MIN_SIZE } from '../rules/geometry';
import { DOT_SIZE, type MapMarker } from '../rules/marker';
import { LABEL_WIDTH, MarkerLabel } from './MarkerLabel';

const MAX_SIZE = 54;
const PICTURE = 58;
const LABEL_LEFT = MIN_SIZE / 2 + spaceDefaults.s;
/**
 * Width of the view that contains a marker and its label, in points. The marker is in the centre,
 * and the label is to its right.
 */
const FRAME = 2 * (MAX_SIZE + LABEL_WIDTH + spaceDefaults.s);

const quick = { damping: 10, stiffness: 100, overshootClamping: true };
const springy = { damping: 10, mass: 1 };
const fadeIn = FadeIn.duration(240).easing(ease);
const fadeOut = FadeOut.duration(240).easing(ease);

function fillOf(color: ColorKey | undefined, colors: Palette): string[] {
  if (color === 'secondary') return [colors.gradientDanger1, colors.gradientDanger2];
  if (color === 'tertiary') return [colors.gradientWarning1, colors.gradientWarning2];
  return [colors.gradientPrimary1, colors.gradientPrimary2, colors.gradientPrimary3];
}

interface Props {
  marker: MapMarker;
  /** Diameter of each marker that isn't selected, in points, by the marker's id. */
  sizes: SharedValue<Record<string, number>>;
  isSelected: boolean;
  /** Fills the marker with colour, like a selected one. */
  isFilled?: boolean;
  /** Width of the white ring, in points. The ring of a selected marker is 2 points wider. */
  ring?: number;
  showImage?: boolean;
  showLabel?: boolean;
  /** Lets developers drag the marker, and shows its new coordinates. */
  isDraggable?: boolean;
  /** Content below the icon. The icon is then smaller and further up. */
  children?: ReactNode;
}

/** Shows a marker on a map. Its size changes on the UI thread while the map moves. */
export const MarkerBase = memo(function Marker({
  marker,
  sizes,
  isSelected,
  isFilled = isSelected,
  ring,
  showImage = false,
  showLabel = false,
  isDraggable = false,
  children,
}: Props) {
  const { id, icon, color = 'primary', image, title, text } = marker;
  const { colors } = useTheme();
  const isDark = useSelectedAppearanceMode() === 'dark';
  const isAcco = icon === 'accommodation' || icon === 'camping';

  const size = useDerivedValue(() => {
    const own = sizes.get()[id] ?? DOT_SIZE;
    return isSelected && own > 0 ? MAX_SIZE : own;
  });
  const body = useAnimatedStyle(() => {
    const width = isAcco ? (isSelected ? 78 : 68) : size.get();
    const height = isAcco ? (isSelected ? 42 : 36) : size.get();
    const isDot = !isAcco && size.get() <= DOT_SIZE;
    const line = isSelected || size.get() === 0 ? 0 : 1;
    return {
      width: withSpring(width, quick),
      height: withSpring(height, quick),
      borderRadius: withSpring(height / 2, quick),
      borderWidth: withSpring(ring && !isDot ? ring + (isSelected ? 2 : 0) : line, springy),
      transform: [{ scale: size.get() > 0 ? 1 : withSpring(0, quick) }],
    };
  });
  const full = useAnimatedStyle(() => ({
    transform: [{ scale: withSpring(isAcco || size.get() > DOT_SIZE ? 1 : 0, springy) }],
  }));
  const dot = useAnimatedStyle(() => ({
    transform: [{ scale: withSpring(isAcco || size.get() > DOT_SIZE ? 0 : 1, quick) }],
  }));
  const label = useAnimatedStyle(() => ({
    opacity: withSpring(size.get() > DOT_SIZE ? 1 : 0, springy),
    left: withSpring(FRAME / 2 + LABEL_LEFT + (isSelected ? 4 : 0), springy),
  }));
  const hasTypes = Boolean(marker.types);
  const row = useAnimatedStyle(() => ({
    transform: [
      { translateY: withSpring(hasTypes && !isSelected ? -3 : 0, quick) },
      { scale: withSpring(isSelected ? (isAcco ? 1.05 : 1.2) : hasTypes ? 0.65 : 1) },
    ],
  }));

  const fill = fillOf(color, colors).map(stop => (isDark ? lightenDarkenColor(stop, -20) : stop));
  const signs = isFilled ? (isDark ? 'black' : 'white') : undefined;
  const hasPicture = showImage && image;
  return (
    <MapAnchor
      latitude={marker.latitude}
      longitude={marker.longitude}
      // Markers with a higher level cover those with a lower one. The selected marker covers all
      // others, and the guest's own accommodation covers the facilities.
      level={isSelected ? 4 : isAcco ? 3 : marker.markerMode === 'large' ? 2 : 1}
      onDragEnd={
        isDraggable
          ? place => showAlert(id, JSON.stringify([place.longitude, place.latitude]))
          : undefined
      }
    >
      <View
        testID={`marker-${id}`}
        style={{ width: FRAME, height: PICTURE, alignItems: 'center', justifyContent: 'center' }}
      >
        <Animated.View
          style={[
            {
              alignItems: 'center',
              justifyContent: 'center',
              overflow: 'hidden',
              backgroundColor: colors.white,
              borderColor: ring ? colors.white : colors.light,
              boxShadow: '0px 2px 6px rgba(0, 0, 0, 0.18)',
              pointerEvents: isDraggable ? 'auto' : undefined,
            },
            body,
          ]}
        >
          <Animated.View
            style={[
              {
                position: 'absolute',
                width: 6,
                height: 6,
                borderRadius: 3,
                backgroundColor: colors[color],
              },
              dot,
            ]}
          />
          <Animated.View
            style={[
              {
                position: 'absolute',
                width: isAcco ? 120 : 60,
                height: 60,
                alignItems: 'center',
                justifyContent: 'center',
              },
              full,
            ]}
          >
            {hasPicture && (
              <TovemaImage
                remoteSource={image}
                size="m"
                style={{ width: PICTURE, height: PICTURE }}
              />
            )}
            {isFilled && !hasPicture && (
              <Animated.View
                entering={fadeIn}
                exiting={fadeOut}
                style={[{ position: 'absolute', inset: 0 }, gradient(135, ...fill)]}
              />
            )}
            {!hasPicture && (
              <Animated.View
                style={[
                  { flexDirection: 'row', alignItems: 'center', gap: spaceDefaults.s / 4 },
                  row,
                ]}
              >
                {icon && (
                  <CustomIcon name={icon} size={isAcco ? 'm' : 'l'} color={signs ?? color} />
                )}
                {text && (
                  <Text bold color={signs ?? 'black'}>
                    {text}
                  </Text>
                )}
              </Animated.View>
            )}
            {!isSelected && children}
          </Animated.View>
        </Animated.View>
        {showLabel && (
          <Animated.View style={[{ position: 'absolute' }, label]}>
            <MarkerLabel text={title} />
          </Animated.View>
        )}
      </View>
    </MapAnchor>
  );
});
