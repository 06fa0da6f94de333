import { ScrollView, View } from 'react-native';
import { links } from '@/platform/links';
import { Button } from '@/ui/buttons/Button';
import { TovemaImage } from '@/ui/images/TovemaImage';
import { Background } from '@/ui/screen/Background';
import { Column } from '@/ui/screen/Column';
import { useScreenSize } from '@/ui/screen/useScreenSize';
import { Text } from '@/ui/text/Text';
import { gradient } from '@/ui/theme/gradient';
import { spaceDefaults as space } from '@/ui/theme/scales';
import { useTheme } from '@/ui/theme/ThemeProvider';
import type { ServerGuideSlide } from '../../data/guides';
import { BUTTON_HEIGHT } from './GuideNextButton';

/** The room that the buttons take at the bottom. */
const BUTTONS = 90 + space.xl;

interface Props {
  slide: ServerGuideSlide;
  isOpen: boolean;
  onScrollText: () => void;
}

/** A picture, and a card with the words. Of a long one half a screen shows until it is drawn up. */
export function GuideSlide({ slide, isOpen, onScrollText }: Props) {
  const { colors } = useTheme();
  const { width, height, insets } = useScreenSize();
  const top = 100 + insets.top;
  const { superTitle, title, text, link } = slide;
  return (
    <View style={{ width, overflow: 'hidden' }}>
      <Background isCovered={!isOpen}>
        <TovemaImage
          remoteSource={slide.image}
          size="xxl"
          style={{ width, height: Math.max(200, height - 200) }}
        />
        <ScrollView
          bounces={false}
          overScrollMode="never"
          showsVerticalScrollIndicator={false}
          // A browser knows no end of a drag.
          onScroll={onScrollText}
          style={{ position: 'absolute', top, left: 0, right: 0, bottom: 0 }}
          contentContainerStyle={{
            justifyContent: 'flex-end',
            minHeight: height - top,
            paddingTop: Math.max(0, height / 2 - top),
          }}
        >
          <View
            style={{
              minHeight: 236 + space.xl,
              padding: space.xxl,
              paddingBottom: space.xxl + BUTTONS,
              borderTopLeftRadius: 36,
              borderTopRightRadius: 36,
              backgroundColor: colors.white,
            }}
          >
            <Column>
              {superTitle && <Text>{superTitle}</Text>}
              {title && (
                <Text
                  type="title"
                  size="xxl"
                  useParser
                  role="heading"
                  style={{ marginVertical: space.l }}
                >
                  {title}
                </Text>
              )}
              {text && (
                <Text useParser useAutoLinking style={{ lineHeight: 22 }}>
                  {text}
                </Text>
              )}
            </Column>
          </View>
        </ScrollView>
        <Foot link={link} />
      </Background>
    </View>
  );
}

/** Words that go on below fade out before the buttons. */
function Foot({ link }: { link: ServerGuideSlide['link'] }) {
  const { colors } = useTheme();
  const url = link?.url;
  return (
    <View
      // As a style it would mean nothing to a browser.
      pointerEvents="box-none"
      style={[
        {
          position: 'absolute',
          left: 0,
          right: 0,
          bottom: 0,
          paddingTop: 20,
          paddingLeft: space.xxl,
          paddingRight: 3 * space.xxl,
          paddingBottom: space.xxl + space.xl,
        },
        gradient(180, `${colors.white}00`, `${colors.white} 20px`),
      ]}
    >
      <View pointerEvents="box-none" style={{ height: BUTTON_HEIGHT, justifyContent: 'center' }}>
        {url && (
          <Button role="link" onPress={() => links.open(url)}>
            <Button.Text numberOfLines={1} style={{ flexShrink: 1 }}>
              {link.text}
            </Button.Text>
            <Button.Icon name="exit-app" color="white" />
          </Button>
        )}
      </View>
    </View>
  );
}
