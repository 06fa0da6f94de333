import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  FlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { useDeviceInfo } from '@/core/useDeviceInfo';
import { PageIndicator, type PageIndicatorProps } from '../effects/PageIndicator';
import type { PictureSource } from '../images/ImageCacheProvider';
import { TovemaImage } from '../images/TovemaImage';
import { usePicture } from '../images/usePicture';
import { useScreenSize } from '../screen/useScreenSize';
import { Egg } from '../slots';
import { useSelectedAppearanceMode } from '../theme/appearance';
import { useFestivities } from '../theme/festivities';
import { gradient } from '../theme/gradient';
import { useTheme } from '../theme/ThemeProvider';

/** Last page that can hide an egg of the Easter egg hunt. The first page never hides one. */
const LAST_EGG_PAGE = 7;

interface Props {
  images?: PictureSource[];
  height?: number;
  /** Width of a page in points, if the pager is narrower than the screen. */
  pageWidth?: number;
  onChange?: (index: number) => void;
  indicatorStyle?: PageIndicatorProps['style'];
  /**
   * Width of the area at the right edge that other content covers, in points. The guest can scroll
   * further by this width, so that the last image isn't covered.
   */
  covered?: number;
  style?: StyleProp<ViewStyle>;
}

/** Shows images in pages that scroll horizontally. On a tablet, two pages are visible. */
export function Pager({
  images = [],
  height = 400,
  pageWidth,
  onChange,
  indicatorStyle,
  covered = 0,
  style,
}: Props) {
  const { colors } = useTheme();
  const { width: screenWidth } = useScreenSize();
  const { isTablet } = useDeviceInfo();
  const { easter } = useFestivities();
  const isDark = useSelectedAppearanceMode() === 'dark';
  const [selected, setSelected] = useState(0);
  const [luck] = useState(Math.random);
  const list = useRef<FlatList>(null);
  const width = pageWidth ?? (isTablet ? screenWidth / 2 : screenWidth);
  const eggPage = Math.floor(luck * (Math.min(LAST_EGG_PAGE, images.length) - 1)) + 1;

  // Scrolls to the selected page again when the width of the pages changes, because a tablet was
  // rotated.
  const align = useEffectEvent(() =>
    list.current?.scrollToOffset({ offset: selected * width, animated: false }),
  );
  useEffect(() => align(), [width]);

  if (!images.length) return null;

  const scrolled = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const page = Math.round(nativeEvent.contentOffset.x / width);
    if (page === selected) return;
    setSelected(page);
    onChange?.(page);
  };

  return (
    // Background until the image appears. In dark mode, `colors.white` is a dark colour, and
    // `colors.gray` is nearly white.
    <View style={[{ height, backgroundColor: isDark ? colors.white : colors.gray }, style]}>
      <FlatList
        ref={list}
        horizontal
        // Lets guests scroll the images with the arrow keys.
        tabIndex={0}
        pagingEnabled
        snapToInterval={width}
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        removeClippedSubviews={false}
        data={images}
        contentContainerStyle={{ paddingRight: covered }}
        keyExtractor={(_, index) => String(index)}
        getItemLayout={(_, index) => ({ length: width, offset: width * index, index })}
        onScroll={scrolled}
        scrollEventThrottle={16}
        renderItem={({ item, index }) => (
          <View style={{ width, height }}>
            <Page image={item} width={width} height={height}>
              {easter && index === eggPage && <Egg chance={0.875} bottom />}
            </Page>
          </View>
        )}
      />
      <View style={{ marginRight: covered }}>
        <PageIndicator
          length={images.length}
          selected={selected}
          setSelected={index => list.current?.scrollToIndex({ index })}
          color="white"
          style={indicatorStyle}
        />
      </View>
    </View>
  );
}

interface PageProps {
  image: PictureSource;
  width: number;
  height: number;
  /** Content over the image. It appears together with the image. */
  children: ReactNode;
}

function Page({ image, width, height, children }: PageProps) {
  const isDark = useSelectedAppearanceMode() === 'dark';
  const source = usePicture(image, 'xl');
  if (!source) return null;

  const clear = `rgba(0, 0, 0, ${isDark ? 0.2 : 0})`;
  const shaded = `rgba(0, 0, 0, ${isDark ? 0.6 : 0.4})`;
  return (
    <TovemaImage
      localSource={typeof source === 'string' ? undefined : source}
      remoteSource={typeof source === 'string' ? source : undefined}
      animateOnLoad
      style={{ width, height }}
    >
      <View
        style={[
          { position: 'absolute', inset: 0, pointerEvents: 'none' },
          gradient(180, clear, clear, clear, shaded),
        ]}
      />
      {children}
    </TovemaImage>
  );
}
