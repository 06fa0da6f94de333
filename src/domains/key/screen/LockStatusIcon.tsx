import { View } from 'react-native';
import { CustomIcon, type IconSize } from '@/ui/icons/CustomIcon';
import { useSelectedAppearanceMode } from '@/ui/theme/appearance';
import { useTheme } from '@/ui/theme/ThemeProvider';
import type { ColorKey } from '@/ui/theme/themes';

const looks = {
  success: { color: 'primary', icon: 'check-mark' },
  failed: { color: 'gradientDanger2', icon: 'cross' },
  attention: { color: 'gradientWarning2', icon: 'exclamation-mark' },
} as const;

interface Props {
  status?: keyof typeof looks;
  size?: number;
  iconSize?: IconSize;
  color?: ColorKey;
}

/** Shows a round badge with the result of an attempt to open a door. */
export function LockStatusIcon({ status, size = 30, iconSize = 's', color }: Props) {
  const { colors } = useTheme();
  const isDark = useSelectedAppearanceMode() === 'dark';
  if (!status) return null;
  const look = looks[status];
  return (
    <View
      style={{
        alignSelf: 'flex-end',
        alignItems: 'center',
        justifyContent: 'center',
        width: size,
        height: size,
        borderRadius: size / 2,
        backgroundColor: colors[color ?? look.color],
      }}
    >
      <CustomIcon name={look.icon} size={iconSize} color={isDark ? 'black' : 'white'} />
    </View>
  );
}
