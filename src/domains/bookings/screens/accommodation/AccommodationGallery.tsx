import { type RouteProp, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { FlatList, View } from 'react-native';
import { CloseButton } from '@/app/components/headers/CloseButton';
import { useScreenSize } from '@/app/components/screen/useScreenSize';
import type { RootRoutes } from '@/app/core/routes';
import { ZoomablePicture } from './ZoomablePicture';

/** Pictures on the whole screen, one beside the other. */
export function AccommodationGallery({ route }: { route: RouteProp<RootRoutes, 'Gallery'> }) {
  const { images, index = 0 } = route.params;
  const { goBack } = useNavigation();
  const { width, height, insets } = useScreenSize();
  const [isZoomed, setIsZoomed] = useState(false);

  return (
    <View style={{ flex: 1, backgroundColor: 'black' }}>
      <FlatList
        // A screen that turns has pages of another width.
        key={width}
        horizontal
        pagingEnabled
        // What is zoomed in is moved about, not left.
        scrollEnabled={!isZoomed}
        showsHorizontalScrollIndicator={false}
        data={images}
        initialScrollIndex={index}
        keyExtractor={(_, position) => String(position)}
        getItemLayout={(_, position) => ({
          length: width,
          offset: width * position,
          index: position,
        })}
        renderItem={({ item }) => (
          <ZoomablePicture address={item} width={width} height={height} onZoom={setIsZoomed} />
        )}
      />
      <View
        style={{
          position: 'absolute',
          top: insets.top > 24 ? insets.top : insets.top + 6,
          left: 12,
        }}
      >
        <CloseButton onPress={goBack} />
      </View>
    </View>
  );
}
