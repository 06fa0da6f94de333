import type { StyleProp, ViewStyle } from 'react-native';
import { Button } from '@/ui/buttons/Button';
import type { IconName } from '@/ui/icons/CustomIcon';
import { useTheme } from '@/ui/theme/ThemeProvider';

interface Props {
  icon: IconName;
  label: string;
  onPress: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Shows a transparent button with an outline, for less important actions. */
export function OutlinedButton({ icon, label, style, ...press }: Props) {
  const { colors } = useTheme();
  return (
    <Button
      {...press}
      style={[{ backgroundColor: 'transparent', borderWidth: 1, borderColor: colors.light }, style]}
    >
      <Button.Icon name={icon} size="s" color="tertiary" />
      <Button.Text color="tertiary">{label}</Button.Text>
    </Button>
  );
}
