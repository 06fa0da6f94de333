import { useNavigation } from '@react-navigation/native';
import { FlatList, View } from 'react-native';
import { useGetReservation } from '@/records/reservation';
import { useGetUnitTypes } from '@/records/unitTypes';
import { StickyHeader } from '@/ui/headers/StickyHeader';
import { TovemaImage } from '@/ui/images/TovemaImage';
import { ScreenContainer } from '@/ui/screen/ScreenContainer';
import { useScreenSize } from '@/ui/screen/useScreenSize';
import { useTheme } from '@/ui/theme/ThemeProvider';

/**
 * Shows a list with many images, so that developers can test how it loads and scrolls. Most images
 * appear twice: on the right of one row, and on the left of the next.
 */
export function MyMasonryList() {
  const navigation = useNavigation();
  const { space } = useTheme();
  const { width, insets } = useScreenSize();
  const { data: booking } = useGetReservation();
  const { data: unitTypes } = useGetUnitTypes({ parkCode: booking?.parkCode });
  const type = unitTypes?.find(({ code }) => code === booking?.accommodationCode);
  const images = type?.images ?? [];
  const picture = (image?: string) =>
    image && (
      <TovemaImage
        remoteSource={image}
        animateOnLoad
        style={{ width: width / 2 - 1.5 * space.s, aspectRatio: 1.6, borderRadius: 4 }}
      />
    );

  return (
    <ScreenContainer>
      <StickyHeader title="Flashlist test" showClose navigation={navigation} />
      <FlatList
        data={images}
        keyExtractor={(_, index) => String(index)}
        contentContainerStyle={{
          padding: space.s,
          paddingBottom: insets.bottom + space.s,
          gap: space.s,
        }}
        renderItem={({ item, index }) => (
          <View style={{ flexDirection: 'row', gap: space.s }}>
            {picture(item)}
            {picture(images[index + 1])}
          </View>
        )}
      />
    </ScreenContainer>
  );
}
