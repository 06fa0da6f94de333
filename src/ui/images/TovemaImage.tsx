import { Image, type ImageProps } from 'expo-image';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import notAvailable from '@/assets/images/image-not-available.jpg';
import { ease } from '../motion/animations';
import { getImageUrlWithWidth, type WidthClass } from './imageAddress';
import { useLost } from './useLost';

interface TovemaImageProps {
  /** Imported image. If it is set, `remoteSource` is ignored. */
  localSource?: Exclude<ImageProps['source'], string>;
  /** URL of the image, or path of a file in the image cache. */
  remoteSource?: string | null;
  size?: WidthClass;
  resizeMode?: 'cover' | 'contain';
  /** Part of the image that stays visible when it is cropped. The default is the centre. */
  contentPosition?: ImageProps['contentPosition'];
  /** Fades in the image and its children. */
  animateOnLoad?: boolean;
  /** Shows no placeholder if the image can't be loaded. */
  noFallback?: boolean;
  style?: ImageProps['style'];
  containerStyle?: StyleProp<ViewStyle>;
  /** Rendered over the image. */
  children?: ReactNode;
}

export function TovemaImage({
  localSource,
  remoteSource,
  size,
  resizeMode = 'cover',
  contentPosition,
  animateOnLoad = false,
  noFallback = false,
  style,
  containerStyle,
  children,
}: TovemaImageProps) {
  const address = getImageUrlWithWidth(remoteSource, size);
  const [lost, setLost] = useLost<typeof address>();

  const isMissing = address === lost || !/^(http|file:)/.test(remoteSource ?? '');
  let source = localSource;
  if (!source && isMissing) source = noFallback && !animateOnLoad ? null : notAvailable;
  else if (!source) source = { uri: address };

  const draw = (onLoadEnd?: () => void) => (
    <>
      <Image
        source={source}
        contentFit={resizeMode}
        contentPosition={contentPosition}
        accessibilityLabel=""
        onError={() => setLost(address)}
        onLoadEnd={onLoadEnd}
        style={style}
      />
      {children}
    </>
  );
  if (animateOnLoad) return <FadesIn draw={draw} style={containerStyle} />;
  return <View style={containerStyle}>{draw()}</View>;
}

interface FadesInProps {
  draw: (onLoadEnd: () => void) => ReactNode;
  style: StyleProp<ViewStyle>;
}

function FadesIn({ draw, style }: FadesInProps) {
  const opacity = useSharedValue(0);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  const appear = () => opacity.set(withTiming(1, { duration: 250, easing: ease }));
  return <Animated.View style={[style, fade]}>{draw(appear)}</Animated.View>;
}
