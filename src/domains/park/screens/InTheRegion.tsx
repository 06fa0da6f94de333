import { type RouteProp, useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { View } from 'react-native';
import { useMetrics } from '@/analytics/metrics';
import type { RootRoutes } from '@/core/routes';
import { useText } from '@/i18n/texts';
import { useGetPark } from '@/records/park';
import { AwaitedScreen } from '@/ui/content/Awaited';
import { StickyHeader } from '@/ui/headers/StickyHeader';
import { Illustration } from '@/ui/illustrations/Illustration';
import type { ListItem } from '@/ui/lists/ListItem';
import { ListItems } from '@/ui/lists/ListItems';
import { ScreenContainer } from '@/ui/screen/ScreenContainer';
import { ScreenScrollContainer } from '@/ui/screen/ScreenScrollContainer';
import { TopTabNavigator } from '@/ui/screen/TopTabNavigator';
import { Text } from '@/ui/text/Text';
import { spaceDefaults as space } from '@/ui/theme/scales';
import { useGetPOI } from '../data/poi';
import { getDistanceText } from '../rules/distance';
import { getPoiCategories, getPoisOf } from '../rules/poi';

/** Lists the places around a park, with a tab for each category. */
export function InTheRegion({ route }: { route: RouteProp<RootRoutes, 'InTheRegion'> }) {
  const { parkCode } = route.params;
  const text = useText();
  const navigation = useNavigation();
  const { logScreenView } = useMetrics();
  const query = useGetPOI({ parkCode });
  useFocusEffect(useCallback(() => logScreenView('InTheRegion'), [logScreenView]));

  const title = text('app.headers.inTheRegion');
  if (!query.data) return <AwaitedScreen title={title} query={query} />;
  const tabs = getPoiCategories(query.data).map(category => {
    const label = text(`app.poi.overview.category.${category}` as 'app.poi.overview.category.10');
    return {
      name: label,
      label,
      component: InTheRegionCategory as () => ReturnType<typeof InTheRegionCategory>,
      initialParams: { category, parkCode },
    };
  });

  return (
    <ScreenContainer>
      <StickyHeader title={title} showClose navigation={navigation} />
      {tabs.length > 0 ? <TopTabNavigator tabsData={tabs} /> : <EmptyRegion />}
    </ScreenContainer>
  );
}

function EmptyRegion() {
  const text = useText();
  return (
    <View
      style={{
        flex: 1,
        alignItems: 'center',
        justifyContent: 'center',
        gap: space.xl,
        paddingBottom: 150,
      }}
    >
      <View style={{ width: 300, height: 170 }}>
        <Illustration illustration="discover" />
      </View>
      <Text type="title" color="gray" center style={{ width: 300 }}>
        {text('app.poi.overview.emptystate')}
      </Text>
    </View>
  );
}

interface TabProps {
  route: { params: { category: string; parkCode: string } };
}

function InTheRegionCategory({ route }: TabProps) {
  const { category, parkCode } = route.params;
  const text = useText();
  const { data: park } = useGetPark({ parkCodeOverride: parkCode });
  const { data: pois = [] } = useGetPOI({ parkCode });

  const rows = getPoisOf(category, pois).map((poi): ListItem & { id: string } => {
    const id = poi.id ?? '';
    const distance = getDistanceText(park, poi.location);
    return {
      id,
      title: poi.name ?? '',
      image: poi.media,
      subtitle: distance,
      subtitleIcon: distance ? 'distance' : undefined,
      ...(poi.ticketsWebsite && {
        rightSubtitle: text('app.poi.components.ticketlabel'),
        rightSubtitleIcon: 'ticket' as const,
      }),
      navigateTo: poi.isEvent ? 'InTheRegionEventDetail' : 'InTheRegionDetail',
      navigateParams: { id, parkCode },
    };
  });
  return (
    <ScreenScrollContainer topPadding={false}>
      <ListItems items={rows} usePlaceholderImage useSkiaImage={false} />
    </ScreenScrollContainer>
  );
}
