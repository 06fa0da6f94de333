import { View } from 'react-native';
import { useText } from '@/i18n/texts';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/text/Text';
import { useColoredPage } from '@/ui/theme/coloredPage';
import { useTheme } from '@/ui/theme/ThemeProvider';
import type { ActivityMeta } from '../../data/activityMeta';
import type { SignupParticipant } from '../../rules/signUp';
import { PersonControl } from './PersonControl';

interface Props {
  persons: SignupParticipant[];
  meta?: ActivityMeta | null;
  onChange: (change: (persons: SignupParticipant[]) => SignupParticipant[]) => void;
}

/** Lists the participants. The guest can add more until no places are left. */
export function Participants({ persons, meta, onChange }: Props) {
  const text = useText();
  const { colors, space } = useTheme();
  const { color } = useColoredPage();
  const isFull = (meta?.Free ?? 0) <= persons.length;
  const isNameless = persons.some(({ name }) => name === '');
  return (
    <View style={{ marginTop: space.xl }}>
      <Text type="title" size="l" bold role="heading" color={color}>
        {text('app.general.participants')}
      </Text>
      {persons.map((person, index) => (
        <PersonControl
          key={index}
          person={person}
          types={meta?.participants ?? []}
          onChange={changed =>
            onChange(latest =>
              latest.map((each, place) => (place === index ? { ...each, ...changed } : each)),
            )
          }
          onRemove={
            persons.length > 1 ? () => onChange(latest => latest.toSpliced(index, 1)) : undefined
          }
        />
      ))}
      <View style={{ gap: space.s, marginTop: space.l }}>
        <Button
          type="transparent"
          testID="add-participant"
          disabled={isNameless || isFull}
          onPress={() => onChange(latest => [...latest, { name: '', type: 0 }])}
          style={{ borderColor: colors[color] }}
        >
          <Button.Icon name="plus" size="xs" color={color} />
          <Button.Text color={color}>{text('app.activities.signup.addsomeone')}</Button.Text>
        </Button>
        {isFull && (
          <Text size="s" bold color={color}>
            {text('app.activities.signup.limitreached')}
          </Text>
        )}
      </View>
    </View>
  );
}
