import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { FlatList } from 'react-native';
import { useDeviceInfo } from '@/core/useDeviceInfo';
import { TovemaPressable } from '@/ui/buttons/TovemaPressable';
import { TovemaImage } from '@/ui/images/TovemaImage';
import { Delay } from '@/ui/screen/Delay';
import { useScreenSize } from '@/ui/screen/useScreenSize';
import { columnInset, spaceDefaults as space } from '@/ui/theme/scales';
import { AccomodationInformationFooterButton } from './AccomodationInformationFooterButton';

export const AccommodationPhotos = () => <Pictures columns={2} aspectRatio={1.6} />;

export const AccommodationIndoorMaps = () => (
  <Delay>
    <Pictures columns={1} aspectRatio={1} />
  </Delay>
);

interface Props {
  columns: 1 | 2;
  aspectRatio: number;
}

/** Lists images. Pressing one opens it in full screen. */
function Pictures({ columns, aspectRatio }: Props) {
  const { images } = useRoute<RouteProp<{ tab: { images: string[] } }>>().params;
  const { navigate } = useNavigation();
  const { width: screenWidth, insets } = useScreenSize();
  const { isTablet } = useDeviceInfo();
  // Photos are in two columns and use the full width. Floor plans are in one column with a maximum
  // width, because they would otherwise be too high for the screen.
  const side = columns > 1 ? space.l : columnInset(screenWidth, isTablet);
  const width = (screenWidth - 2 * side - (columns - 1) * space.m) / columns;

  return (
    <FlatList
      data={images}
      numColumns={columns}
      columnWrapperStyle={columns > 1 ? { gap: space.m } : undefined}
      keyExtractor={(_, index) => String(index)}
      contentContainerStyle={{
        gap: space.m,
        paddingHorizontal: side,
        paddingTop: space.l,
        paddingBottom: insets.bottom + space.l,
      }}
      renderItem={({ item, index }) => (
        <TovemaPressable
          testID="accommodation-picture"
          role="button"
          aria-label={`${index + 1} / ${images.length}`}
          onPress={() => navigate('Gallery', { images, index })}
        >
          <TovemaImage
            remoteSource={item}
            size="l"
            animateOnLoad
            style={{ width, aspectRatio, borderRadius: 12 }}
          />
        </TovemaPressable>
      )}
      ListFooterComponent={AccomodationInformationFooterButton}
    />
  );
}
