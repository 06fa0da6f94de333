import { Platform, Pressable, View } from 'react-native';
import type { MapRegion } from '@/platform/map';
import { getPlaceInRegion } from '../rules/geometry';
import type { MapMarker } from '../rules/marker';

const TARGET = 44;
/** Part of the map at each edge where a button would reach over it. */
const EDGE = 0.06;

interface Props {
  markers: MapMarker[];
  selected?: string;
  /** What the map shows, with north up. */
  region: MapRegion;
  onPress: (marker: MapMarker) => void;
}

/**
 * The markers as a screen reader and the Tab key find them. The map's own are pictures that let every touch through, or no
 * finger could move the map there.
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
          // A phone knows no button that stays pressed.
          {...(Platform.OS === 'web'
            ? { 'aria-pressed': isSelected }
            : { 'aria-selected': isSelected })}
          onPress={press}
          // VoiceOver would else touch the map below.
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
