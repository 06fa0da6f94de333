import { type StyleProp, View, type ViewStyle } from 'react-native';
import { CustomIcon, type IconName } from '@/ui/icons/CustomIcon';
import { gradient } from '@/ui/theme/gradient';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { useLineGradient } from '@/ui/theme/useLineGradient';

interface Props {
  color?: 'green' | 'red';
  icon?: IconName;
  borderSize?: number;
  style?: StyleProp<ViewStyle>;
}

export function BulletPoint({ color = 'red', icon, borderSize = 0, style }: Props) {
  const { colors } = useTheme();
  const brandColors = useLineGradient();
  const fill = color === 'green' ? brandColors : [colors.gradientDanger1, colors.gradientDanger2];
  const diameter = 6 + 2 * borderSize + (icon ? 12 : 0);
  return (
    <View
      style={[
        {
          ...gradient(120, ...fill),
          width: diameter,
          height: diameter,
          borderRadius: diameter / 2,
          borderWidth: borderSize,
          borderColor: colors.white,
          alignItems: 'center',
          justifyContent: 'center',
        },
        style,
      ]}
    >
      {icon && <CustomIcon name={icon} size="xs" color="white" />}
    </View>
  );
}
