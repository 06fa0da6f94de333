import type { ReactNode } from 'react';
import { Platform, View } from 'react-native';
import plan from '@/assets/images/blur-images/parkplattegrond.jpg';
import { TovemaPressable } from '@/ui/buttons/TovemaPressable';
import { CustomIcon } from '@/ui/icons/CustomIcon';
import { TovemaImage } from '@/ui/images/TovemaImage';
import { TovemaSkiaImage } from '@/ui/images/TovemaSkiaImage';
import { useScreenSize } from '@/ui/screen/useScreenSize';
import { useBottomSheet } from '@/ui/sheet/BottomSheetProvider';
import { Text } from '@/ui/text/Text';
import { useSelectedAppearanceMode } from '@/ui/theme/appearance';
import { useTheme } from '@/ui/theme/ThemeProvider';
import type { MapMarker, MarkerButton } from '../rules/marker';
import { MARKER_CALLOUT_HEIGHT } from './SwipeableCalloutCard';

const PICTURE = 72;
/**
 * Minimum width of a card whose buttons are all equally wide, in points. On a narrower card, the
 * width of each button depends on its label.
 */
const WITH_EQUAL_BUTTONS = 320;

interface Props {
  marker: MapMarker;
  width: number;
  margin?: number;
  stickToBottom?: boolean;
  /** Rendered below the subtitle of the card. */
  children?: ReactNode;
}

export function MarkerCallout({ marker, width, margin = 0, stickToBottom, children }: Props) {
  const { colors, space } = useTheme();
  const { insets } = useScreenSize();
  const isDark = useSelectedAppearanceMode() === 'dark';
  const { image, icon, title, subtitle, buttons } = marker;
  const lower = stickToBottom ? 0 : 16;

  return (
    <View
      testID="callout"
      style={{
        width,
        marginHorizontal: margin,
        paddingBottom: stickToBottom ? insets.bottom : 0,
        borderRadius: 16,
        borderBottomLeftRadius: lower,
        borderBottomRightRadius: lower,
        backgroundColor: colors.white,
        boxShadow: isDark ? undefined : '0px 4px 16px rgba(0, 0, 0, 0.12)',
      }}
    >
      <View style={{ height: MARKER_CALLOUT_HEIGHT }}>
        <View
          style={{
            flex: 1,
            flexDirection: 'row',
            gap: space.m,
            padding: space.l,
            paddingBottom: 0,
            // Hides content that doesn't fit, because it would otherwise appear below the buttons.
            overflow: 'hidden',
          }}
        >
          <View style={{ width: PICTURE, height: PICTURE, borderRadius: 8, overflow: 'hidden' }}>
            {image ? (
              <TovemaImage
                remoteSource={image}
                size="xl"
                style={{ width: PICTURE, height: PICTURE }}
              />
            ) : (
              <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
                <TovemaSkiaImage
                  localSource={plan}
                  width={PICTURE}
                  height={PICTURE}
                  applyBlur
                  size="xl"
                  showIconMask={Boolean(icon)}
                />
                {icon && <CustomIcon name={icon} size="xl" color={isDark ? 'dark' : 'white'} />}
              </View>
            )}
          </View>
          <View style={{ flex: 1, gap: 2 }}>
            <Text type="title" size="l" bold numberOfLines={subtitle ? 3 : 2}>
              {title}
            </Text>
            {subtitle && (
              <Text color="gray" numberOfLines={1}>
                {subtitle}
              </Text>
            )}
            {children}
          </View>
        </View>
        {buttons && buttons.length > 0 && (
          <View
            style={{
              flexDirection: 'row',
              gap: space.s,
              paddingHorizontal: space.l,
              paddingVertical: space.m,
              borderTopWidth: 1,
              borderTopColor: isDark ? colors.light : colors.canvas,
            }}
          >
            {buttons.map(button => (
              <CalloutButton
                key={button.text}
                {...button}
                flexBasis={width < WITH_EQUAL_BUTTONS ? 'auto' : 0}
              />
            ))}
          </View>
        )}
      </View>
    </View>
  );
}

interface ButtonProps extends MarkerButton {
  flexBasis: 'auto' | 0;
}

function CalloutButton({ text, type, icon, onPress, flexBasis }: ButtonProps) {
  const { colors, space } = useTheme();
  const { closeBottomSheet } = useBottomSheet();
  const isPlain = type === 'tertiary';
  const pressAndClose = () => {
    onPress();
    closeBottomSheet();
  };
  // On Android, the map takes over each touch, so `onPress` isn't called. The button uses
  // `onPressIn` for touches instead, and an accessibility action for screen readers.
  const press =
    Platform.OS === 'android'
      ? {
          onPressIn: pressAndClose,
          accessibilityActions: [{ name: 'activate' }],
          onAccessibilityAction: pressAndClose,
        }
      : { onPress };
  return (
    <TovemaPressable
      {...press}
      role="button"
      hitSlop={4}
      style={{
        flexGrow: 1,
        flexShrink: 1,
        flexBasis,
        height: 38,
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'center',
        gap: space.s,
        paddingHorizontal: space.s,
        borderRadius: 8,
        borderWidth: isPlain ? 1 : 0,
        borderColor: colors.light,
        backgroundColor: isPlain ? 'transparent' : colors.secondary,
      }}
    >
      {icon && <CustomIcon name={icon} size="s" color="tertiary" />}
      <Text bold numberOfLines={1} color={isPlain ? 'tertiary' : 'white'}>
        {text}
      </Text>
    </TovemaPressable>
  );
}
