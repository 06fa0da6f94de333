import { View } from 'react-native';
import { CustomIcon, type IconName } from '../icons/CustomIcon';
import { useSelectedAppearanceMode } from '../theme/appearance';
import { useTheme } from '../theme/ThemeProvider';
import { TovemaPressable, type TovemaPressableProps } from './TovemaPressable';

interface Props extends Omit<TovemaPressableProps, 'children'> {
  icon?: IconName;
  /** Text for screen readers, because they can't read an icon. */
  'aria-label': string;
}

/** Shows a small icon button within a line of text. Its touch area is larger than the icon. */
export function MiniButton({ icon, style, ...rest }: Props) {
  const { colors } = useTheme();
  const isDark = useSelectedAppearanceMode() === 'dark';
  const center = { alignItems: 'center', justifyContent: 'center' } as const;
  return (
    <TovemaPressable {...rest} style={[{ ...center, width: 44, height: 44, margin: -10 }, style]}>
      <View
        style={{
          ...center,
          width: 24,
          height: 24,
          borderRadius: 8,
          backgroundColor: colors.shade,
        }}
      >
        {icon && <CustomIcon name={icon} size="s" color={isDark ? 'black' : 'white'} />}
      </View>
    </TovemaPressable>
  );
}
