import { View } from 'react-native';
import { TextField, type TextFieldProps } from '@/ui/forms/TextField';
import { Text } from '@/ui/text/Text';
import { useColoredPage } from '@/ui/theme/coloredPage';
import { useTheme } from '@/ui/theme/ThemeProvider';

/**
 * Shows a text field with a label, for screens with a coloured background. An empty field is never
 * marked as invalid.
 */
export function Field({ label, isValid = true, ...rest }: TextFieldProps & { label: string }) {
  const { space } = useTheme();
  const { color } = useColoredPage();
  return (
    <View style={{ marginTop: space.l }}>
      <Text color={color} style={{ marginBottom: space.s }}>
        {label}
      </Text>
      <TextField aria-label={label} {...rest} isValid={isValid || !rest.value} />
    </View>
  );
}
