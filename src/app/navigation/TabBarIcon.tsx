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

// The letter spacing compensates for the wider bold letters, so that a label keeps its width.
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
        // Lets long labels extend into the space of their neighbours on narrow phones.
        marginHorizontal: -space.s,
        maxWidth: '125%',
        letterSpacing: focused ? spacing.focused : spacing.unfocused,
      }}
    >
      {label}
    </Text>
  );
}
