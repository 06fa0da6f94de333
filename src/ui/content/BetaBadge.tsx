import { View } from 'react-native';
import { Text } from '../text/Text';
import { useTheme } from '../theme/ThemeProvider';

/** Labels a feature as beta. Use the white badge on a coloured header. */
export function BetaBadge({ color }: { color: 'green' | 'white' }) {
  const { colors, space } = useTheme();
  const isGreen = color === 'green';
  return (
    <View
      style={{
        paddingHorizontal: space.s,
        paddingVertical: 2,
        borderRadius: 10,
        backgroundColor: isGreen ? colors.primary : colors.white,
      }}
    >
      <Text size="s" bold color={isGreen ? 'white' : 'primary'}>
        BETA
      </Text>
    </View>
  );
}
