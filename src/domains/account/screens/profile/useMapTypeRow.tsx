import { View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { useMetrics } from '@/app/analytics/metrics';
import { BetaBadge } from '@/app/components/content/BetaBadge';
import type { ListItem } from '@/app/components/lists/ListItem';
import { Switch } from '@/app/components/selection/Switch';
import { spaceDefaults } from '@/app/components/theme/scales';
import { useMapState } from '@/app/core/mapState';
import { useText } from '@/app/i18n/texts';
import { useGetPark } from '@/app/records/park';

/** Which of the selected park's two maps opens, where it has two. */
export function useMapTypeRow(): (ListItem & { id: string })[] {
  const text = useText();
  const { logEvent } = useMetrics();
  const { data: park } = useGetPark();
  const { selectedMapType, setSelectedMapType } = useMapState();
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
      subtitle: text(`app.profile.mapType.${selectedMapType}`),
      right: () => (
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: spaceDefaults.s }}>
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
