import { Platform, Pressable, View } from 'react-native';
import type { MapRegion } from '@/platform/map';
import { getPlaceInRegion } from '../rules/geometry';
import type { MapMarker } from '../rules/marker';

const TARGET = 44;
/**
 * Width of the map's edge, as a share of the map. Markers there get no button, because it would
 * extend beyond the map.
 */
const EDGE = 0.06;

interface Props {
  markers: MapMarker[];
  selected?: string;
  /**
   * Visible region of the map. The buttons are at the markers' positions only while the map isn't
   * rotated or tilted.
   */
  region: MapRegion;
  onPress: (marker: MapMarker) => void;
}

/**
 * Adds an invisible button to each marker, for screen readers and the Tab key. The markers on the
 * map are images that ignore touches, because they would otherwise prevent the guest from moving
 * the map.
 */
export const MarkerButtons = ({ markers, selected, region, onPress }: Props) => (
  <View style={{ position: 'absolute', inset: 0, pointerEvents: 'none' }}>
    {markers.map(marker => {
      const { x, y } = getPlaceInRegion(region, marker);
      if (Math.min(x, y, 1 - x, 1 - y) < EDGE) return null;
      const isSelected = marker.id === selected;
      const press = () => onPress(marker);
      return (
        <Pressable
          key={marker.id}
          role="button"
          aria-label={marker.title}
          // React Native doesn't support `aria-pressed` on phones, so only browsers get it.
          {...(Platform.OS === 'web'
            ? { 'aria-pressed': isSelected }
            : { 'aria-selected': isSelected })}
          onPress={press}
          // Without this handler, VoiceOver would tap the map below the button.
          onAccessibilityTap={press}
          style={{
            position: 'absolute',
            left: `${100 * x}%`,
            top: `${100 * y}%`,
            width: TARGET,
            height: TARGET,
            margin: -TARGET / 2,
            borderRadius: TARGET / 2,
          }}
        />
      );
    })}
  </View>
);
