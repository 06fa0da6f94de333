import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useText } from '@/i18n/texts';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/ThemeProvider';
import type { POIDate } from '../data/poi';
import { getEventDatesText } from '../rules/eventDates';

interface Props {
  dateObject: readonly POIDate[];
  /** Shows the first day, "until" and the last day on separate lines. */
  compact?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Shows the days of an event on a grey badge. */
export function ActivityBadge({ dateObject, compact = false, style }: Props) {
  const text = useText();
  const { colors } = useTheme();
  return (
    <View
      style={[
        {
          minWidth: 80,
          paddingHorizontal: 8,
          paddingVertical: 4,
          borderRadius: 4,
          backgroundColor: colors.gray,
        },
        style,
      ]}
    >
      <Text type="title" size="s" bold center color="white">
        {getEventDatesText(text, dateObject, compact ? '\n' : ' ')}
      </Text>
    </View>
  );
}
