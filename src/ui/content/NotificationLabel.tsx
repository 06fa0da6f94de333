import { type StyleProp, View, type ViewStyle } from 'react-native';
import { capitalizedFirstLetter, type MessageId, useText } from '@/i18n/texts';
import { Text } from '../text/Text';
import { gradient } from '../theme/gradient';
import { useTheme } from '../theme/ThemeProvider';
import type { ColorKey } from '../theme/themes';

const colorsByLabel: Partial<Record<string, ColorKey>> = {
  reservation: 'primary',
  calamity: 'attention',
  'booking-info': 'tertiary',
};

interface Props {
  /** The message's kind. */
  label: string;
  style?: StyleProp<ViewStyle>;
}

/** The chip that tells what a message is about. */
export function NotificationLabel({ label, style }: Props) {
  const text = useText();
  const { colors, space } = useTheme();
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
      <Text size="s" bold color={colorsByLabel[label] ?? 'dark'}>
        {capitalizedFirstLetter(text(`app.notificationcenter.labels.${label}` as MessageId))}
      </Text>
    </View>
  );
}
