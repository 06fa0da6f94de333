import { View } from 'react-native';
import { useText } from '@/i18n/texts';
import { FrostedPane } from '@/ui/images/FrostedPane';
import { Text } from '@/ui/text/Text';
import { useSelectedAppearanceMode } from '@/ui/theme/appearance';
import { spaceDefaults } from '@/ui/theme/scales';
import { getNightsBadge } from '../rules/nightsBadge';

const SIZE = 74;
const place = {
  position: 'absolute',
  top: spaceDefaults.s,
  right: spaceDefaults.s,
  width: SIZE,
  height: SIZE,
} as const;

/** Shows the number of nights until the arrival. */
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

/** Blurs the part of the image behind the badge. */
export const FrostedSquare = ({ pictureWidth }: { pictureWidth: number }) => (
  <FrostedPane
    x={pictureWidth - SIZE - place.right}
    y={place.top}
    width={SIZE}
    height={SIZE}
    borderRadius={8}
  />
);
