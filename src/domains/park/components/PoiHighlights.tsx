import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { useText } from '@/i18n/texts';
import { useGetPark } from '@/records/park';
import { type PolaroidItem, PolaroidItems } from '@/ui/cards/PolaroidItems';
import { BlockTitle } from '@/ui/text/BlockTitle';
import { spaceDefaults as space } from '@/ui/theme/scales';
import { type POI, useGetPOI } from '../data/poi';
import { getDistanceText } from '../rules/distance';
import { InTheRegionSVG } from './InTheRegionSVG';
import { ShowMore } from './ShowMore';

const MOST = 6;

/** Shows up to six places around a park as cards, and a link to all of them. */
export function PoiHighlights({ parkCode }: { parkCode: string }) {
  const text = useText();
  const { navigate } = useNavigation();
  const { data: park } = useGetPark({ parkCodeOverride: parkCode });
  const { data: all } = useGetPOI({ parkCode });
  const highlights = all?.slice(0, MOST) ?? [];
  const showAll = () => navigate('InTheRegion', { parkCode });

  const card = (poi: POI, index: number): PolaroidItem => {
    const id = poi.id ?? '';
    const distance = getDistanceText(park, poi.location);
    const details = { id, parkCode, position: index + 1, parkName: park?.name ?? undefined };
    return {
      id: id || (poi.name ?? ''),
      title: poi.name ?? '',
      subtitle: distance,
      subtitleIcon: distance ? 'distance' : undefined,
      image: poi.media,
      ...(poi.ticketsWebsite && {
        badgeIcon: 'ticket',
        badgeText: text('app.poi.components.ticketshop.badge'),
      }),
      onPress: () =>
        poi.isEvent
          ? navigate('InTheRegionEventDetail', { id, parkCode })
          : navigate('InTheRegionDetail', details),
    };
  };

  return (
    <View style={{ marginVertical: space.l }}>
      <BlockTitle>{text('app.headers.inTheRegion')}</BlockTitle>
      <PolaroidItems
        items={[
          ...highlights.map(card),
          {
            id: 'show-all',
            title: text('app.intheregion.showmore'),
            subtitle:
              all &&
              `${all.length} ${text(all.length === 1 ? 'app.general.result' : 'app.general.results')}`,
            SvgComponent: InTheRegionSVG,
            onPress: showAll,
          },
        ]}
      />
      {highlights.length > 1 && (
        <ShowMore
          testID="show-all-region"
          label={text('app.intheregion.showmore')}
          onPress={showAll}
        />
      )}
    </View>
  );
}
