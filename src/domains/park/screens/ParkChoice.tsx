import { useScrollToTop } from '@react-navigation/native';
import { FlatList, View } from 'react-native';
import { useAnimatedRef, useScrollOffset } from 'react-native-reanimated';
import { useDeviceInfo } from '@/core/useDeviceInfo';
import { useCulture } from '@/i18n/CultureProvider';
import { useMessages, useText } from '@/i18n/texts';
import type { ParkListItem } from '@/records/parks';
import { RelativeHeaderArea } from '@/ui/headers/RelativeHeaderArea';
import { StickyHeader } from '@/ui/headers/StickyHeader';
import { ListItems } from '@/ui/lists/ListItems';
import { ScreenScrollContainer } from '@/ui/screen/ScreenScrollContainer';
import { BASELINE_INSET, spaceDefaults as space } from '@/ui/theme/scales';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { ParkTile, tileShape } from '../components/selector/ParkTile';
import { useChoosePark } from '../components/selector/useChoosePark';
import { useParkSelector } from '../components/selector/useParkSelector';
import { useSelectableParks } from '../data/selectableParks';
import { groupParksByRegion } from '../rules/parkRegions';

/** Half the gap between two tiles, in points. */
const EDGE = space.m / 2;

/**
 * Shows the Park tab of a guest who hasn't selected a park: all parks with their images. The
 * language determines which countries come first.
 */
export function ParkChoice({ title }: { title: string }) {
  const text = useText();
  const messages = useMessages();
  const { languageCode } = useCulture();
  const { colors } = useTheme();
  const { isTablet } = useDeviceInfo();
  const openSelector = useParkSelector();
  const choosePark = useChoosePark();
  const list = useAnimatedRef<FlatList<ParkListItem>>();
  const scrollOffset = useScrollOffset(list);
  useScrollToTop(list);

  const parks = groupParksByRegion(useSelectableParks(), languageCode, messages).flatMap(
    region => region.data,
  );
  const select = (park: ParkListItem) => void choosePark(park, { count: parks.length });
  const columns = isTablet ? 3 : 2;
  const row = { flexDirection: 'row', marginHorizontal: -(BASELINE_INSET + EDGE) } as const;
  const cell = { width: `${100 / columns}%`, padding: EDGE } as const;
  return (
    <>
      <StickyHeader title={title} bigTitle main overscrollSurprise scrollOffset={scrollOffset} />
      <FlatList
        ref={list}
        testID="park-scroll"
        data={parks}
        numColumns={columns}
        initialNumToRender={4}
        windowSize={5}
        keyExtractor={(park, index) => park.id ?? String(index)}
        columnWrapperStyle={row}
        renderItem={({ item: park }) => (
          <View style={cell}>
            <ParkTile park={park} onPress={select} />
          </View>
        )}
        renderScrollComponent={props => (
          <ScreenScrollContainer {...props} animated topPadding={false} forceBottomInset>
            {props.children}
          </ScreenScrollContainer>
        )}
        ListHeaderComponent={
          <>
            <RelativeHeaderArea />
            <ListItems
              items={[
                {
                  id: 'select-park',
                  title: text('app.park.select'),
                  icon: 'switch',
                  testId: 'select-park',
                  onPress: openSelector,
                },
              ]}
            />
          </>
        }
        // Shows empty tiles while the parks are loading. The loaded list is never empty.
        ListEmptyComponent={
          <View style={[row, { flexWrap: 'wrap' }]}>
            {Array.from({ length: 2 * columns }, (_, index) => (
              <View key={index} style={cell}>
                <View style={[tileShape, { backgroundColor: colors.white }]} />
              </View>
            ))}
          </View>
        }
      />
    </>
  );
}
