import { use } from 'react';
import { View } from 'react-native';
import { HostPicture, Picture } from '@/app/components/images/Picture';
import { Text } from '@/app/components/text/Text';
import { useSelectedAppearanceMode } from '@/app/components/theme/appearance';
import { spaceDefaults } from '@/app/components/theme/scales';
import { useTheme } from '@/app/components/theme/ThemeProvider';
import { useText } from '@/app/i18n/texts';
import { getNightsBadge } from '../rules/nightsBadge';

const SIZE = 74;
const place = {
  position: 'absolute',
  top: spaceDefaults.s,
  right: spaceDefaults.s,
  width: SIZE,
  height: SIZE,
} as const;

/** How long it is until the holiday begins. */
export function NumberOfNightsBadge({ numberOfNights }: { numberOfNights: number }) {
  const text = useText();
  const color = useSelectedAppearanceMode() === 'dark' ? 'black' : 'white';
  const word = text(numberOfNights > 1 ? 'app.general.night_plural' : 'app.general.night');
  const { top, count, bottom } = getNightsBadge(
    text('app.reservations.numberOfNights'),
    numberOfNights,
    word,
  );
  return (
    <View
      accessible
      aria-label={[top, numberOfNights, bottom].filter(Boolean).join(' ')}
      style={[place, { alignItems: 'center', justifyContent: 'space-evenly' }]}
    >
      {top !== '' && (
        <Text size="s" color={color}>
          {top}
        </Text>
      )}
      <Text type="title" size="xl" bold color={color}>
        {count}
      </Text>
      {bottom !== '' && (
        <Text size="s" color={color} center>
          {bottom}
        </Text>
      )}
    </View>
  );
}

/** The pane behind it, through which the card's picture shows blurred. */
export function FrostedSquare() {
  const { colors } = useTheme();
  const picture = use(HostPicture);
  return (
    <View style={[place, { borderRadius: 8, overflow: 'hidden' }]}>
      {picture && (
        <View style={{ position: 'absolute', top: -place.top, right: -place.right }}>
          <Picture {...picture} blur={4} />
        </View>
      )}
      <View style={{ position: 'absolute', inset: 0, backgroundColor: colors.shade }} />
    </View>
  );
}
