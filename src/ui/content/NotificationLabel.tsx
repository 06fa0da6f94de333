import { type StyleProp, View, type ViewStyle } from 'react-native';
import { capitalizedFirstLetter, type MessageId, useText } from '@/i18n/texts';
import { Text } from '../text/Text';
import { gradient } from '../theme/gradient';
import { useTheme } from '../theme/ThemeProvider';
import type { ColorKey } from '../theme/themes';

const kinds: Partial<Record<string, { name: MessageId; color: ColorKey }>> = {
  reservation: { name: 'app.notificationcenter.labels.reservation', color: 'primary' },
  calamity: { name: 'app.notificationcenter.labels.calamity', color: 'attention' },
  'booking-info': { name: 'app.notificationcenter.labels.booking-info', color: 'tertiary' },
};

interface Props {
  /** Type of a message in the message centre, such as "reservation". */
  label: string;
  style?: StyleProp<ViewStyle>;
}

export function NotificationLabel({ label, style }: Props) {
  const text = useText();
  const { colors, space } = useTheme();
  const kind = kinds[label];
  const hasBackground = label === 'reservation';
  const { gradientPrimary1, gradientPrimary2, gradientPrimary3 } = colors;
  return (
    <View
      style={[
        { height: 20, justifyContent: 'center', paddingHorizontal: hasBackground ? space.s : 0 },
        style,
      ]}
    >
      {hasBackground && (
        <View
          style={{
            ...gradient(176, gradientPrimary1, gradientPrimary2, gradientPrimary3),
            position: 'absolute',
            inset: 0,
            borderRadius: 8,
            opacity: 0.15,
          }}
        />
      )}
      <Text size="s" bold color={kind?.color ?? 'dark'}>
        {capitalizedFirstLetter(kind ? text(kind.name) : label)}
      </Text>
    </View>
  );
}
