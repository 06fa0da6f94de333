import { type ComponentType, useState } from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import notAvailable from '@/assets/images/image-not-available.jpg';
import { useDeviceInfo } from '@/core/useDeviceInfo';
import { TovemaPressable } from '../buttons/TovemaPressable';
import { Shadow } from '../effects/Shadow';
import { CustomIcon, type IconName } from '../icons/CustomIcon';
import { TovemaSkiaImage } from '../images/TovemaSkiaImage';
import { BADGE_HEIGHT, useBadge } from '../images/useBadge';
import { useScreenSize } from '../screen/useScreenSize';
import { Egg } from '../slots';
import { hyphenate } from '../text/hyphens';
import { Text } from '../text/Text';
import { useSelectedAppearanceMode } from '../theme/appearance';
import { useFestivities } from '../theme/festivities';
import {
  BASELINE_INSET,
  BOTTOM_TAB_BAR_HEIGHT_NO_INSET,
  columnInset,
  fontSizes,
  spaceDefaults as space,
} from '../theme/scales';
import { useTheme } from '../theme/ThemeProvider';

export interface PolaroidItem {
  id: string;
  title?: string;
  subtitle?: string;
  subtitleIcon?: IconName;
  image?: string | null;
  /** Rendered instead of an image. */
  SvgComponent?: ComponentType<{ size: number; style: ViewStyle }>;
  badgeIcon?: IconName;
  badgeText?: string;
  onPress?: () => void;
}

/** Space above the cards in which an egg of the Easter egg hunt can be hidden, in points. */
const EGG_ROOM = 50;

interface Props {
  items: PolaroidItem[];
  style?: StyleProp<ViewStyle>;
}

/** Lists cards with images in a horizontal row. */
export function PolaroidItems({ items, style }: Props) {
  const { width, isLandscape } = useScreenSize();
  const { isTablet } = useDeviceInfo();
  const { easter } = useFestivities();
  const [luck] = useState(Math.random);
  // Index of the card that hides an egg of the Easter egg hunt. It is never one of the first two
  // cards.
  const eggCard = Math.floor(luck * (items.length - 2)) + 2;

  // Space before the first card, which aligns the card with the screen's text. On landscape
  // tablets, the space is wider, because the side bar covers the start of the row.
  const sideBar = isLandscape ? BOTTOM_TAB_BAR_HEIGHT_NO_INSET : 0;
  const side = columnInset(width + sideBar, isTablet);

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      testID="polaroid-items"
      style={[
        style,
        {
          width: width + 2 * BASELINE_INSET,
          marginTop: space.m - EGG_ROOM,
          marginLeft: -(side + BASELINE_INSET),
        },
      ]}
      contentContainerStyle={{ paddingHorizontal: side, paddingBottom: space.xl, gap: space.s }}
    >
      {items.map((item, index) => (
        <Shadow key={item.id}>
          <Card item={item} hasEgg={easter && index === eggCard} />
        </Shadow>
      ))}
    </ScrollView>
  );
}

function Card({ item, hasEgg }: { item: PolaroidItem; hasEgg: boolean }) {
  const { colors } = useTheme();
  const { width: screenWidth } = useScreenSize();
  const width = Math.min(200, Math.max(128, screenWidth * 0.38));
  const side = width - 2 * space.s;
  const isDark = useSelectedAppearanceMode() === 'dark';
  const { image, SvgComponent, badgeIcon, badgeText } = item;
  const hasBadge = Boolean(badgeIcon || badgeText);
  const { reactBadge, skiaBadge } = useBadge({
    text: badgeText,
    icon: badgeIcon,
    borderRadius: 6,
    space: 's',
    y: side - space.s - BADGE_HEIGHT,
    fullWidth: true,
    containerSize: side,
  });

  return (
    <View style={{ flexGrow: 1, marginTop: EGG_ROOM }}>
      <TovemaPressable
        testID="polaroid-item"
        onPress={item.onPress}
        style={{
          width,
          // Makes all cards as high as the one with the longest text.
          flexGrow: 1,
          minHeight: width + 2 * space.s + 3 * fontSizes.m.lineHeight + 12,
          borderRadius: 12,
          backgroundColor: colors.white,
        }}
      >
        <View
          style={{
            width: side,
            height: side,
            marginTop: space.s,
            marginLeft: space.s,
            borderRadius: 8,
            // Background until the image appears. In dark mode, the light grey would be too bright.
            backgroundColor: isDark ? colors.canvas : '#EEE',
            overflow: 'hidden',
          }}
        >
          <TovemaSkiaImage
            remoteSource={image}
            localSource={image ? undefined : notAvailable}
            size="l"
            width={side + 2}
            height={side + 2}
            badge={hasBadge && skiaBadge}
          />
          {!image && SvgComponent && (
            <SvgComponent size={side + 1} style={{ position: 'absolute' }} />
          )}
          {hasBadge && reactBadge}
        </View>
        <View style={{ margin: space.m }}>
          <Text bold numberOfLines={2} style={{ marginBottom: space.s }}>
            {hyphenate(item.title ?? '')}
          </Text>
          <View style={{ flexDirection: 'row', alignItems: 'center', gap: 4 }}>
            {item.subtitleIcon && <CustomIcon name={item.subtitleIcon} size="s" color="gray" />}
            <Text color="gray" numberOfLines={2} style={{ flexShrink: 1 }}>
              {item.subtitle}
            </Text>
          </View>
        </View>
      </TovemaPressable>
      {hasEgg && <Egg chance={4 / 7} />}
    </View>
  );
}
