import { View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import notAvailable from '@/assets/images/image-not-available.jpg';
import { useText } from '@/i18n/texts';
import { CustomIcon } from '../icons/CustomIcon';
import { TovemaImage } from '../images/TovemaImage';
import { TovemaSkiaImage } from '../images/TovemaSkiaImage';
import { useSelectedAppearanceMode } from '../theme/appearance';
import { spaceDefaults } from '../theme/scales';
import { useTheme } from '../theme/ThemeProvider';
import type { ColorKey } from '../theme/themes';
import { IMAGE_SIZE, type ListItem } from './ListItem';

export interface TileOptions {
  /** Shows a tile with a placeholder image in rows without an image. */
  usePlaceholderImage?: boolean;
  /**
   * False hides the placeholder image, so that a tile without an image shows only a background
   * colour and the row's icon. The default is true.
   */
  useFallbackImage?: boolean;
  /** Renders the image with `TovemaSkiaImage`, which can blur it and darken it behind an icon. */
  useSkiaImage?: boolean;
  resizeMode?: 'cover' | 'contain';
}

interface Props extends TileOptions {
  item: ListItem;
  hasPicture: boolean;
}

const statusColors = {
  complete: 'primary',
  incomplete: 'attention',
  neutral: 'tertiary',
} satisfies Record<string, ColorKey>;

/** Texts for screen readers, which can't read the tile's colour. */
const statusWords = {
  complete: 'app.general.complete',
  incomplete: 'app.general.incomplete',
  neutral: undefined,
} as const;

/** Opacity of 9 %, as the last two digits of a hexadecimal colour such as `#5AA42318`. */
const TINT = '18';

export function ListItemTile({
  item,
  hasPicture,
  useFallbackImage = true,
  useSkiaImage = false,
  resizeMode = 'cover',
}: Props) {
  const { colors } = useTheme();
  const text = useText();
  const mode = useSelectedAppearanceMode();
  const { status, disabled, icon, image, localImage, imageSize = IMAGE_SIZE } = item;
  const statusColor = status && statusColors[status];
  const statusWord = status && statusWords[status];
  const plainIcon = disabled ? 'gray' : (statusColor ?? item.iconColor ?? 'primary');
  const iconColor = hasPicture ? (mode === 'dark' ? 'black' : 'white') : plainIcon;

  return (
    <Animated.View
      layout={hasPicture ? FadeIn : undefined}
      {...(statusWord && { role: 'img', 'aria-label': text(statusWord) })}
      style={{
        width: IMAGE_SIZE,
        height: IMAGE_SIZE,
        margin: spaceDefaults.s,
        alignSelf: 'center',
        alignItems: 'center',
        justifyContent: 'center',
        borderRadius: 8,
        overflow: 'hidden',
        opacity: item.imageOpacity,
        backgroundColor: statusColor && !disabled ? colors[statusColor] + TINT : colors.canvas,
      }}
    >
      {hasPicture && (
        <View style={{ position: 'absolute', width: imageSize, height: imageSize }}>
          {useSkiaImage ? (
            <TovemaSkiaImage
              key={mode}
              remoteSource={image}
              localSource={localImage ?? (image || !useFallbackImage ? undefined : notAvailable)}
              size="m"
              width={imageSize}
              height={imageSize}
              resizeMode={resizeMode}
              applyBlur={item.blurImage}
              showIconMask={Boolean(icon)}
            />
          ) : (
            <TovemaImage
              remoteSource={image}
              localSource={localImage}
              noFallback={!useFallbackImage && !image}
              size="m"
              resizeMode={resizeMode}
              style={{ width: imageSize, height: imageSize }}
            />
          )}
        </View>
      )}
      {icon && <CustomIcon name={icon} size="xl" color={iconColor} />}
    </Animated.View>
  );
}
