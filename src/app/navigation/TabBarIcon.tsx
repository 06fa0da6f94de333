import { Platform } from 'react-native';
import { CustomIcon, type IconName } from '@/ui/icons/CustomIcon';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/ThemeProvider';

interface IconProps {
  focused: boolean;
  iconFocused: IconName;
  iconUnfocused: IconName;
  showBadge: boolean;
}

export const TabBarIcon = ({ focused, iconFocused, iconUnfocused, showBadge }: IconProps) => (
  <CustomIcon
    name={focused ? iconFocused : iconUnfocused}
    size="l"
    color={focused ? 'primary' : 'gray'}
    showBadge={showBadge}
    backgroundColorParent="bottomBar"
  />
);

// Letter spacing of the labels, in points. The letters of the focused label are closer together,
// because bold text would otherwise make the label wider.
const spacing = { focused: Platform.OS === 'android' ? 0.1 : -0.2, unfocused: 0.2 };

export function TabBarLabel({ focused, label }: { focused: boolean; label: string }) {
  const { space } = useTheme();
  return (
    <Text
      size="s"
      bold={focused}
      color={focused ? 'primary' : 'gray'}
      numberOfLines={1}
      ellipsizeMode="clip"
      style={{
        marginTop: space.s,
        // Lets a long label extend into the free space beside the neighbouring labels on a narrow
        // phone.
        marginHorizontal: -space.s,
        maxWidth: '125%',
        letterSpacing: focused ? spacing.focused : spacing.unfocused,
      }}
    >
      {label}
    </Text>
  );
}
