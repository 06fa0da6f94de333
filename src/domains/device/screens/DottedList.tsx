import { View } from 'react-native';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/ThemeProvider';

/** Lists short texts with dots. Each dot is aligned with the first line of its text. */
export function DottedList({ items }: { items: string[] }) {
  const { colors, space, fontSizes } = useTheme();
  const { lineHeight } = fontSizes.xl;
  return (
    <View role="list" style={{ marginTop: space.m }}>
      {items.map(item => (
        <View key={item} role="listitem" style={{ flexDirection: 'row', gap: space.m }}>
          <View
            style={{
              width: space.s,
              height: space.s,
              borderRadius: space.s,
              marginTop: (lineHeight - space.s) / 2,
              backgroundColor: colors.primary,
            }}
          />
          <Text color="dark" style={{ flex: 1, lineHeight }}>
            {item}
          </Text>
        </View>
      ))}
    </View>
  );
}
