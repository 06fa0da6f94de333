import { View } from 'react-native';
import { useFormatNumber } from '@/i18n/CultureProvider';
import { useText } from '@/i18n/texts';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/ThemeProvider';
import type { ParticipantGroup } from '../../rules/signUp';

export function ReservationBill({ rows }: { rows: ParticipantGroup[] }) {
  const text = useText();
  const { colors, space } = useTheme();
  const formatNumber = useFormatNumber();
  const euros = (value: number) => formatNumber(value, { style: 'currency', currency: 'EUR' });
  const line = { flexDirection: 'row', justifyContent: 'space-between', gap: space.m } as const;
  const total = rows.reduce((sum, { price }) => sum + price, 0);
  return (
    <View style={{ gap: space.s }}>
      <Text type="title" size="l" bold role="heading" style={{ marginBottom: space.s }}>
        {text('app.activities.signup.overview')}
      </Text>
      {rows.map(({ id, label, amount, price }) => (
        <View key={id} style={line}>
          <Text color="dark" style={{ flexShrink: 1 }}>
            {amount}
            <Text size="s" color="gray">{` x ${label}`}</Text>
          </Text>
          <Text color="dark">{euros(price)}</Text>
        </View>
      ))}
      <View style={{ height: 1, marginVertical: space.s, backgroundColor: colors.light }} />
      <View style={line}>
        <Text bold>{text('app.forms.summary.total')}</Text>
        <Text bold>{euros(total)}</Text>
      </View>
    </View>
  );
}
