import { View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { useMetrics } from '@/analytics/metrics';
import { useMapState } from '@/core/mapState';
import { useDeviceInfo } from '@/core/useDeviceInfo';
import { useText } from '@/i18n/texts';
import { useGetPark } from '@/records/park';
import { useSelectedPark } from '@/records/parks';
import { BetaBadge } from '@/ui/content/BetaBadge';
import type { ListItem } from '@/ui/lists/ListItem';
import { Switch } from '@/ui/selection/Switch';
import { spaceDefaults } from '@/ui/theme/scales';

/**
 * Returns a list with the settings row for the type of map, or an empty list if the park has only
 * one type.
 */
export function useMapTypeRow(): (ListItem & { id: string })[] {
  const text = useText();
  const { logEvent } = useMetrics();
  const { data: park } = useGetPark({ parkCodeOverride: useSelectedPark().parkCode });
  const { selectedMapType, setSelectedMapType } = useMapState();
  // On a tablet, the beta badge is above the switch, because the list of settings is too narrow for
  // both in a row.
  const flexDirection = useDeviceInfo().isTablet ? 'column' : 'row';
  if (!park?.interactiveMapEnabled) return [];

  const isInteractive = selectedMapType === 'interactive';
  const change = (interactive: boolean) => {
    logEvent('MapBetaSwitch', { park: park.id, interactive_map_enabled: interactive });
    setSelectedMapType(interactive ? 'interactive' : 'legacy');
  };
  return [
    {
      id: 'map-type',
      icon: 'map',
      title: text('app.profile.mapType'),
      subtitle: text(
        isInteractive ? 'app.profile.mapType.interactive' : 'app.profile.mapType.legacy',
      ),
      right: () => (
        <View style={{ flexDirection, alignItems: 'center', gap: spaceDefaults.s }}>
          {isInteractive && (
            <Animated.View entering={FadeIn} exiting={FadeOut}>
              <BetaBadge color="green" />
            </Animated.View>
          )}
          <Switch
            selected={isInteractive}
            onChange={change}
            aria-label={text('app.profile.mapType')}
            testID="map-type"
          />
        </View>
      ),
    },
  ];
}
