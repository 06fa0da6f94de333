import type { ReactNode } from 'react';
import { type ImageRequireSource, View } from 'react-native';
import { useDeviceInfo } from '@/core/useDeviceInfo';
import { TovemaImage } from '@/ui/images/TovemaImage';
import { ScreenContainer } from '@/ui/screen/ScreenContainer';
import { useScreenSize } from '@/ui/screen/useScreenSize';
import { Text } from '@/ui/text/Text';
import { columnInset } from '@/ui/theme/scales';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { Snow } from '../../parts';

/**
 * Minimum height of the window at which the image is shown, and height of the close button, in
 * points.
 */
const WITH_PICTURE = 600;
const CLOSE_BUTTON = 60;
/**
 * Minimum width of the window for wide margins, in points. In a narrower window, a long German word
 * needs the whole width.
 */
const WITH_MARGINS = 360;

interface Props {
  picture: ImageRequireSource;
  /** Title and text below the image. Both can contain markup. */
  title: string;
  text: string;
  /** Buttons below the text. */
  children: ReactNode;
}

/**
 * Shows an image of the wishing tree with falling snow, and a text below the image. On a landscape
 * tablet, the text is beside the image.
 */
export function TreePage({ picture, title, text, children }: Props) {
  const { space } = useTheme();
  const { isTablet } = useDeviceInfo();
  const { width, height, insets, isLandscape } = useScreenSize();
  const hasPicture = height >= WITH_PICTURE;
  const isBeside = hasPicture && isLandscape;
  const margin = width >= WITH_MARGINS ? space.xxl : space.l;
  const fill = { width: '100%', height: '100%' } as const;
  return (
    <ScreenContainer>
      <View style={{ flex: 1, flexDirection: isBeside ? 'row' : 'column' }}>
        {hasPicture && (
          <TovemaImage
            localSource={picture}
            size="xl"
            contentPosition="top"
            containerStyle={{ flex: 1 }}
            style={fill}
          />
        )}
        <View
          style={{
            flex: hasPicture && !isBeside ? undefined : 1,
            justifyContent: isBeside ? 'center' : undefined,
            gap: space.m,
            paddingTop: hasPicture ? space.xxl : insets.top + CLOSE_BUTTON,
            paddingHorizontal: isBeside ? margin : Math.max(margin, columnInset(width, isTablet)),
            paddingBottom: Math.max(insets.bottom, space.xl),
          }}
        >
          <Text type="title" size="xxl" role="heading" useParser>
            {title}
          </Text>
          <Text
            color="dark"
            useParser
            style={{ flex: hasPicture ? undefined : 1, lineHeight: 26, marginBottom: space.xl }}
          >
            {text}
          </Text>
          {children}
        </View>
      </View>
      <Snow infinite />
    </ScreenContainer>
  );
}
