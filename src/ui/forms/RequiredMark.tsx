import { View } from 'react-native';
import { useTheme } from '../theme/ThemeProvider';

/** Marks the label of a required field with a dot. */
export function RequiredMark() {
  const { colors } = useTheme();
  return (
    <View
      style={{
        width: 4,
        height: 4,
        borderRadius: 2,
        marginLeft: 2,
        marginTop: 4,
        backgroundColor: colors.attention,
      }}
    />
  );
}
