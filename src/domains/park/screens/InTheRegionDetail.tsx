import { type RouteProp, useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { View } from 'react-native';
import { useMetrics } from '@/analytics/metrics';
import type { RootRoutes } from '@/core/routes';
import { useText } from '@/i18n/texts';
import { links } from '@/platform/links';
import { ActionButtonBar } from '@/ui/bars/ActionBar';
import { TovemaPressable } from '@/ui/buttons/TovemaPressable';
import { AwaitedScreen } from '@/ui/content/Awaited';
import { DetailScreenBadge } from '@/ui/content/DetailScreenBadge';
import { TitleAndDescription } from '@/ui/content/TitleAndDescription';
import { DetailScreen } from '@/ui/screen/DetailScreen';
import { Text } from '@/ui/text/Text';
import { spaceDefaults as space } from '@/ui/theme/scales';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { ActivityBadge } from '../components/ActivityBadge';
import { MoreInfo } from '../components/MoreInfo';
import { RegionEvent } from '../components/RegionEvent';
import { type POIActivity, useGetPOI } from '../data/poi';
import { isMissing, useContentEvent } from '../data/useContentEvent';

export function InTheRegionDetail({
  route,
}: {
  route: RouteProp<RootRoutes, 'InTheRegionDetail'>;
}) {
  const { id, parkCode, parkName, position } = route.params;
  const text = useText();
  const { logEvent, logScreenView } = useMetrics();
  const query = useGetPOI({ parkCode });
  const poi = query.data?.find(each => each.id === id);
  const content = { type: 'POI', id, name: poi?.name, parkCode } as const;
  useFocusEffect(
    useCallback(() => {
      if (id) logScreenView('InTheRegionDetail', [id]);
    }, [logScreenView, id]),
  );
  useContentEvent('ShowActivity', Boolean(poi), content);
  useContentEvent('MissingContent', Boolean(poi) && isMissing(poi?.description), content);

  // The place can be an event, or it may no longer exist. `RegionEvent` handles both cases.
  if (!query.data) return <AwaitedScreen query={query} />;
  if (!poi || poi.isEvent) return <RegionEvent pois={query.data} id={id} />;

  const { name, ticketsWebsite, ticketsAvailable } = poi;
  const buyTickets = ticketsWebsite
    ? () => {
        logEvent('POITicketLead', {
          park_id: parkCode,
          park_name: parkName,
          activity_name: name,
          activity_id: poi.id,
          position,
        });
        links.open(ticketsWebsite);
      }
    : undefined;

  return (
    <DetailScreen
      title={name}
      image={poi.media}
      bar={
        buyTickets && (
          <ActionButtonBar
            icon="ticket"
            label={text('app.poi.components.ticketshop.order')}
            role="link"
            onPress={buyTickets}
          />
        )
      }
    >
      {(buyTickets || ticketsAvailable) && (
        <DetailScreenBadge
          icon="ticket"
          text={text(
            buyTickets
              ? 'app.poi.components.ticketshop.infoBox'
              : 'app.poi.components.ticketshop.infoBox.reception',
          )}
          onPress={buyTickets}
        />
      )}
      <TitleAndDescription name={name ?? ''} description={poi.description ?? ''}>
        <MoreInfo
          title={text('app.components.detail.moreinfo.title')}
          locationId={poi.id}
          locationName={name}
          address={poi.address}
          website={poi.website}
        />
      </TitleAndDescription>
      {poi.isLocationWithEvents && (
        <Happenings activities={poi.activities ?? []} parkCode={parkCode} />
      )}
    </DetailScreen>
  );
}

/** Lists the events at a place. */
function Happenings({ activities, parkCode }: { activities: POIActivity[]; parkCode: string }) {
  const { colors } = useTheme();
  const { navigate } = useNavigation();
  return (
    <View style={{ marginHorizontal: -space.l }}>
      {activities.map(({ id, name, dates }) => (
        <TovemaPressable
          key={id}
          disabled={!id}
          onPress={() => id && navigate('InTheRegionEventDetail', { id, parkCode })}
          style={{
            flexDirection: 'row',
            alignItems: 'center',
            gap: space.m,
            padding: space.l,
            borderTopWidth: 1,
            borderColor: colors.canvas,
            backgroundColor: colors.white,
          }}
        >
          {dates?.length ? <ActivityBadge dateObject={dates} compact /> : null}
          <Text size="s" color="gray" style={{ flex: 1 }}>
            {name}
          </Text>
        </TovemaPressable>
      ))}
    </View>
  );
}
