import { useNavigation } from '@react-navigation/native';
import { ScrollView, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useDeviceInfo } from '@/core/useDeviceInfo';
import { useText } from '@/i18n/texts';
import { TovemaPressable } from '@/ui/buttons/TovemaPressable';
import { TovemaImage } from '@/ui/images/TovemaImage';
import { usePictureGround } from '@/ui/images/usePictureGround';
import { ease, useLoop } from '@/ui/motion/animations';
import { useScreenSize } from '@/ui/screen/useScreenSize';
import { BlockTitle } from '@/ui/text/BlockTitle';
import { Text } from '@/ui/text/Text';
import { useSelectedAppearanceMode } from '@/ui/theme/appearance';
import { gradient } from '@/ui/theme/gradient';
import {
  BASELINE_INSET,
  BOTTOM_TAB_BAR_HEIGHT_NO_INSET,
  columnInset,
  spaceDefaults as space,
} from '@/ui/theme/scales';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { type ServerGuide, useGuides } from '../../data/guides';
import { useReadGuides } from '../../data/readGuides';
import { useGuideEvents } from '../../data/useGuideEvents';
import { checkIfGuideIsRead } from '../../rules/guides';

/** Shows the guides for the guest's stay as a row of images. Renders nothing if there are none. */
export function GuideThumbnails({ isOnBlack = false }: { isOnBlack?: boolean }) {
  const text = useText();
  const { width, isLandscape } = useScreenSize();
  const { isTablet } = useDeviceInfo();
  const isDark = useSelectedAppearanceMode() === 'dark';
  const { navigate } = useNavigation();
  const events = useGuideEvents();
  const { readGuides } = useReadGuides();
  const guides = useGuides();
  if (guides.length === 0) return null;

  const open = (guide: ServerGuide, isRead: boolean) => {
    const { id, bookingReference } = guide;
    events.opened(guide, isRead);
    events.began(guide, isRead, 'start');
    if (id) navigate('Guides', { id, bookingReference });
  };

  const side = columnInset(width + (isLandscape ? BOTTOM_TAB_BAR_HEIGHT_NO_INSET : 0), isTablet);
  const size = isTablet ? Math.min(300, Math.max(160, width * 0.33)) : width / 2 + 2 * space.s;
  return (
    <View style={{ marginVertical: space.xl }}>
      <BlockTitle color={isOnBlack && !isDark ? 'white' : 'black'}>
        {text('app.headers.guides')}
      </BlockTitle>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={{
          width: width + 2 * BASELINE_INSET,
          marginTop: space.l,
          marginLeft: -(side + (isTablet ? BASELINE_INSET : 0)),
        }}
        contentContainerStyle={{
          paddingHorizontal: side + (isTablet ? BASELINE_INSET : 0),
          paddingBottom: space.s,
          gap: space.l,
        }}
      >
        {guides.map(guide => {
          const isRead = checkIfGuideIsRead(guide, readGuides);
          return (
            <Thumbnail
              key={guide.id}
              guide={guide}
              isRead={isRead}
              size={size}
              onPress={() => open(guide, isRead)}
            />
          );
        })}
      </ScrollView>
    </View>
  );
}

interface ThumbnailProps {
  guide: ServerGuide;
  isRead: boolean;
  size: number;
  onPress: () => void;
}

const shades = { light: [0, 0.2, 0.8], dark: [0.2, 0.4, 0.8] };

function Thumbnail({ guide, isRead, size, onPress }: ThumbnailProps) {
  const mode = useSelectedAppearanceMode() === 'dark' ? 'dark' : 'light';
  const color = mode === 'dark' ? 'black' : 'white';
  const backgroundColor = usePictureGround();
  const shade = gradient(180, ...shades[mode].map(share => `rgba(0, 0, 0, ${share})`));
  return (
    <TovemaPressable
      testID="guide-thumbnail"
      onPress={onPress}
      style={{ width: size, height: size, borderRadius: 8, overflow: 'hidden', backgroundColor }}
    >
      <TovemaImage
        remoteSource={guide.image}
        size="xl"
        style={{ width: size, height: size, opacity: isRead ? 0.6 : 1 }}
      />
      <View
        style={[
          { position: 'absolute', inset: 0, justifyContent: 'flex-end', padding: space.l },
          shade,
        ]}
      >
        {guide.superTitle && (
          <Text
            type="title"
            bold
            size="s"
            color={color}
            numberOfLines={1}
            style={{ marginBottom: space.m }}
          >
            {guide.superTitle}
          </Text>
        )}
        {guide.title && (
          <Text type="title" bold size="l" color={color} numberOfLines={2} useParser>
            {guide.title}
          </Text>
        )}
      </View>
      {!isRead && <UnreadMark />}
    </TovemaPressable>
  );
}

/** Growth of the pulsing dot on an unread guide, as a share of the dot's size. */
const GROWTH = 0.2;
const OUTER = 12;
const INNER = 8.4;

function UnreadMark() {
  const { colors } = useTheme();
  const text = useText();
  const loop = useLoop({ duration: 1400, easing: ease, reverse: true });
  const breath = useAnimatedStyle(() => ({ transform: [{ scale: 1 + GROWTH * loop.get() }] }));
  return (
    <Animated.View
      role="img"
      aria-label={text('app.general.unread')}
      style={[
        {
          position: 'absolute',
          top: space.m + (20 - OUTER) / 2,
          right: space.m + (20 - OUTER) / 2,
          width: OUTER,
          height: OUTER,
          borderRadius: OUTER / 2,
          alignItems: 'center',
          justifyContent: 'center',
          backgroundColor: colors.white,
          boxShadow: '0px 3px 3px rgba(0, 0, 0, 0.1)',
        },
        breath,
      ]}
    >
      <View
        style={{
          width: INNER,
          height: INNER,
          borderRadius: INNER / 2,
          backgroundColor: colors.attention,
        }}
      />
    </Animated.View>
  );
}
