import { memo } from 'react';
import { SectionList, View } from 'react-native';
import { brand } from '@/core/brand';
import { useCulture } from '@/i18n/CultureProvider';
import { useMessages, useText } from '@/i18n/texts';
import type { ParkListItem } from '@/records/parks';
import { getHasOwnApp } from '@/records/rules/ownApp';
import { ListItemSingle } from '@/ui/lists/ListItemSingle';
import { ItemDivider } from '@/ui/lists/ListItems';
import { useScreenSize } from '@/ui/screen/useScreenSize';
import { Text } from '@/ui/text/Text';
import { BASELINE_INSET, spaceDefaults as space } from '@/ui/theme/scales';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { groupParksByRegion } from '../../rules/parkRegions';

interface Props {
  parks: ParkListItem[];
  onPress: (park: ParkListItem) => void;
  /** Space above the list, in points. */
  top: number;
}

/** Lists the parks by region, with sticky region headers. */
export function ParkList({ parks, onPress, top }: Props) {
  const text = useText();
  const messages = useMessages();
  const { languageCode } = useCulture();
  const { colors } = useTheme();
  const { insets } = useScreenSize();
  const side = BASELINE_INSET + 2 * space.s;

  return (
    <SectionList
      testID="park-select-scroll"
      sections={groupParksByRegion(parks, languageCode, messages)}
      keyExtractor={(park, index) => park.id ?? String(index)}
      stickySectionHeadersEnabled
      windowSize={5}
      keyboardShouldPersistTaps="always"
      style={{ flex: 1, marginTop: top }}
      contentContainerStyle={{ paddingBottom: space.l + insets.bottom }}
      ListEmptyComponent={
        <Text style={{ margin: space.l }}>{text('app.onboarding.park.noresults')}</Text>
      }
      ItemSeparatorComponent={ItemDivider}
      renderSectionHeader={({ section: { title, country } }) => (
        <View
          style={{
            flexDirection: 'row',
            justifyContent: 'space-between',
            alignItems: 'center',
            paddingVertical: space.s,
            paddingHorizontal: side,
            backgroundColor: colors.canvas,
          }}
        >
          <Text type="title" bold size="l" role="heading" style={{ flexShrink: 1 }}>
            {title}
          </Text>
          <Text bold color="gray">
            {country}
          </Text>
        </View>
      )}
      renderSectionFooter={() => <View style={{ height: space.xl }} />}
      renderItem={({ item, index, section }) => (
        <Row
          park={item}
          onPress={onPress}
          isFirst={index === 0}
          isLast={index === section.data.length - 1}
        />
      )}
    />
  );
}

interface RowProps extends Pick<Props, 'onPress'> {
  park: ParkListItem;
  isFirst: boolean;
  isLast: boolean;
}

function ParkRow({ park, onPress, ...place }: RowProps) {
  return (
    <ListItemSingle
      {...place}
      item={{
        title: park.name,
        subtitle: park.address?.city ?? undefined,
        image: park.images?.find(Boolean),
        external: getHasOwnApp(brand, park.id).hasOwnApp,
        onPress: () => onPress(park),
        testId: `park-${park.id}`,
      }}
      usePlaceholderImage
      subtitleNumberOfLines={1}
      useTopRadius
      useBottomRadius
      containerStyle={{ marginHorizontal: space.m }}
    />
  );
}

/** Memoised, so that a row isn't re-rendered when the list adds other rows. */
const Row = memo(ParkRow);
