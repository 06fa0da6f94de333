import { type RouteProp, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { FlatList, View } from 'react-native';
import type { RootRoutes } from '@/core/routes';
import { CloseButton } from '@/ui/headers/CloseButton';
import { useScreenSize } from '@/ui/screen/useScreenSize';
import { ZoomablePicture } from './ZoomablePicture';

/** Shows images in full screen. The guest can swipe between them. */
export function AccommodationGallery({ route }: { route: RouteProp<RootRoutes, 'Gallery'> }) {
  const { images, index = 0 } = route.params;
  const { goBack } = useNavigation();
  const { width, height, insets } = useScreenSize();
  const [shown, setShown] = useState(index);

  return (
    <View style={{ flex: 1, backgroundColor: 'black' }}>
      {/* The new key resets the zoom and the position when the screen is rotated. */}
      <Pages key={width} {...{ images, width, height }} start={shown} onShow={setShown} />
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

interface PagesProps {
  images: string[];
  width: number;
  height: number;
  /** Index of the image that is visible first. */
  start: number;
  onShow: (index: number) => void;
}

function Pages({ images, width, height, start, onShow }: PagesProps) {
  const [first] = useState(start);
  const [isZoomed, setIsZoomed] = useState(false);
  return (
    <FlatList
      horizontal
      // Lets guests scroll the images with the arrow keys.
      tabIndex={0}
      pagingEnabled
      // While an image is zoomed in, a swipe moves it instead of opening the next one.
      scrollEnabled={!isZoomed}
      showsHorizontalScrollIndicator={false}
      data={images}
      initialScrollIndex={first}
      keyExtractor={(_, position) => String(position)}
      getItemLayout={(_, position) => ({
        length: width,
        offset: width * position,
        index: position,
      })}
      onScroll={({ nativeEvent: { contentOffset, layoutMeasurement } }) => {
        // While the screen rotates, the list can still send scroll events for its old width. They
        // are ignored.
        if (layoutMeasurement.width === width) onShow(Math.round(contentOffset.x / width));
      }}
      renderItem={({ item }) => (
        <ZoomablePicture address={item} width={width} height={height} onZoom={setIsZoomed} />
      )}
    />
  );
}
