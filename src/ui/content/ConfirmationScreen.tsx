import { useNavigation } from '@react-navigation/native';
import { type ImageRequireSource, View, type ViewStyle } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { useDeviceInfo } from '@/core/useDeviceInfo';
import { useText } from '@/i18n/texts';
import { Button } from '../buttons/Button';
import { TovemaImage } from '../images/TovemaImage';
import { useScreenSize } from '../screen/useScreenSize';
import { Text } from '../text/Text';
import { columnInset } from '../theme/scales';
import { useBrand, useTheme } from '../theme/ThemeProvider';

/** Minimum heights of the window for showing the image and the mascot, in points. */
const WITH_PICTURE = 600;
export const WITH_MASCOT = 760;
/**
 * Maximum width of the area for the mascot, in points. On a tablet, the mascot would otherwise be
 * larger than the image.
 */
const WIDEST_STAGE = 440;

interface Props {
  /** Title of the screen. Like `text`, it can contain `*bold*` words and line breaks. */
  title: string;
  text: string;
  localImage?: ImageRequireSource;
  remoteImage?: string;
  /** URL of an animated image of the mascot. */
  animation?: string;
  animationPosition?: (screenWidth: number) => ViewStyle;
  /** Called after the screen has been closed. */
  onClose?: () => void;
}

/**
 * Returns the default position of the animated mascot, centred at the lower edge of the image.
 * `width` is the height of the mascot's frame, and half of the frame's width.
 */
export const defaultAnimationPosition = (width: number): ViewStyle => ({
  position: 'absolute',
  width: 2 * width,
  height: width,
  left: -width / 2,
  right: -width / 2,
  bottom: -2,
});

/** Shows a full screen that confirms a success, with an image and an animated mascot. */
export function ConfirmationScreen({
  title,
  text: body,
  localImage,
  remoteImage,
  animation,
  animationPosition = defaultAnimationPosition,
  onClose,
}: Props) {
  const text = useText();
  const { colors, space } = useTheme();
  const { TVK } = useBrand();
  const { isTablet } = useDeviceInfo();
  const { width, height } = useScreenSize();
  const { goBack } = useNavigation();
  const isCalm = useReducedMotion();
  const hasPicture = height >= WITH_PICTURE;
  const stage = Math.min(width, WIDEST_STAGE);
  const fill = { width: '100%', height: '100%' } as const;

  return (
    <View style={{ flex: 1, backgroundColor: colors.white }}>
      {hasPicture && (
        <View style={{ flex: 1, overflow: 'hidden' }}>
          <TovemaImage
            localSource={localImage}
            remoteSource={remoteImage}
            size="xl"
            containerStyle={fill}
            style={fill}
          />
          {animation && !isCalm && TVK && height >= WITH_MASCOT && (
            <View style={{ position: 'absolute', bottom: 0, alignSelf: 'center', width: stage }}>
              <TovemaImage
                remoteSource={animation}
                resizeMode="contain"
                noFallback
                containerStyle={animationPosition(stage)}
                style={fill}
              />
            </View>
          )}
        </View>
      )}
      <View
        style={{
          flex: hasPicture ? undefined : 1,
          paddingVertical: space.xxl,
          paddingHorizontal: Math.max(space.xxl, columnInset(width, isTablet)),
        }}
      >
        <Text type="title" size="xxl" role="heading" useParser style={{ marginBottom: space.m }}>
          {title}
        </Text>
        <Text
          color="dark"
          useParser
          style={{ flex: hasPicture ? undefined : 1, lineHeight: 26, marginBottom: space.xxl }}
        >
          {body}
        </Text>
        <Button
          style={{ marginBottom: space.l }}
          onPress={() => {
            goBack();
            onClose?.();
          }}
        >
          <Button.Text>{text('app.general.close')}</Button.Text>
        </Button>
      </View>
    </View>
  );
}
