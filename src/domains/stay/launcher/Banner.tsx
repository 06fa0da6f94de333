import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { TovemaPressable } from '@/ui/buttons/TovemaPressable';
import { CustomIcon, type IconName } from '@/ui/icons/CustomIcon';
import { Text } from '@/ui/text/Text';
import { useSelectedAppearanceMode } from '@/ui/theme/appearance';
import { useTheme } from '@/ui/theme/ThemeProvider';

interface Props {
  label: string;
  text: string;
  onPress?: () => void;
  icon?: IconName;
  iconSvg?: ReactNode;
  iconRight?: IconName;
  /** Adds space at the bottom, because the tab bar covers the lower part of the banner. */
  sticky?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Shows a dark banner with the next step of the stay, such as checking in. */
export function Banner({ label, text, onPress, icon, iconSvg, iconRight, sticky, style }: Props) {
  const { colors, space } = useTheme();
  const isDark = useSelectedAppearanceMode() === 'dark';
  const hidden = sticky ? 2 * space.m : 0;
  return (
    <TovemaPressable
      testID="launcher-banner"
      role={onPress ? 'button' : 'none'}
      disabled={!onPress}
      onPress={onPress}
      style={[
        {
          flex: 1,
          flexDirection: 'row',
          alignItems: 'center',
          paddingTop: space.m,
          paddingBottom: space.m + hidden,
          paddingHorizontal: space.l,
          borderTopLeftRadius: 12,
          borderTopRightRadius: 12,
          backgroundColor: isDark ? colors.secondary : colors.black,
          elevation: 1,
          transform: [{ translateY: hidden }],
        },
        style,
      ]}
    >
      {(icon || iconSvg) && (
        <View style={{ marginRight: space.m, justifyContent: 'center' }}>
          {icon && <CustomIcon name={icon} size="xxl" color="primary" />}
          {iconSvg}
        </View>
      )}
      <View style={{ flex: 1, justifyContent: 'space-evenly' }}>
        <Text bold color="white" numberOfLines={1}>
          {label}
        </Text>
        <Text color={isDark ? 'white' : 'light'} numberOfLines={1}>
          {text}
        </Text>
      </View>
      {iconRight && <CustomIcon name={iconRight} size="m" color={isDark ? 'white' : 'tertiary'} />}
    </TovemaPressable>
  );
}
