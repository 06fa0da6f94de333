import { View } from 'react-native';
import { useText } from '@/i18n/texts';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { getPasswordLevel } from '../../rules/passwordStrength';

const levelNames = [
  'app.forms.password.strength0',
  'app.forms.password.strength1',
  'app.forms.password.strength2',
  'app.forms.password.strength3',
] as const;

/** Shows the strength of a new password, with tips for a better one. */
export function PasswordStrength({ password }: { password: string }) {
  const text = useText();
  const { colors, space } = useTheme();
  const level = getPasswordLevel(password);
  const color = [colors.danger, '#FFCF00', '#6EBB20', '#388C1E'][level];

  return (
    <View style={{ gap: space.s }}>
      <View style={{ flexDirection: 'row', gap: space.s }}>
        {[0, 1, 2, 3].map(bar => (
          <View
            key={bar}
            style={{
              flex: 1,
              height: space.s,
              borderRadius: 3,
              backgroundColor: password && bar <= level ? color : colors.light,
            }}
          />
        ))}
      </View>
      {/* A space keeps the height of the line if there is no password. */}
      <Text size="s" color="gray" aria-live="polite">
        {password ? text(levelNames[level]) : ' '}
      </Text>
      <Text type="title" size="s" bold style={{ marginTop: space.s }}>
        {text('app.forms.password.tipsTitle')}
      </Text>
      <Text size="s">{text('app.forms.password.tips')}</Text>
    </View>
  );
}
