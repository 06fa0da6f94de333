import { View } from 'react-native';
import { useText } from '@/i18n/texts';
import { TovemaPressable } from '@/ui/buttons/TovemaPressable';
import { FormPicker } from '@/ui/forms/FormPicker';
import { CustomIcon } from '@/ui/icons/CustomIcon';
import { useColoredPage } from '@/ui/theme/coloredPage';
import { useTheme } from '@/ui/theme/ThemeProvider';
import type { ActivityParticipantType } from '../../data/activityMeta';
import { type SignupParticipant, typeOf } from '../../rules/signUp';
import { Field } from './Field';

interface Props {
  person: SignupParticipant;
  types: ActivityParticipantType[];
  onChange: (changed: Partial<SignupParticipant>) => void;
  /** Undefined for the only participant, who can't be removed. */
  onRemove?: () => void;
}

export function PersonControl({ person, types, onChange, onRemove }: Props) {
  const text = useText();
  const { space } = useTheme();
  const { color } = useColoredPage();
  return (
    <View>
      <Field
        testID="participant"
        label={text('app.forms.labels.name')}
        autoCapitalize="words"
        autoCorrect={false}
        value={person.name}
        onChangeText={name => onChange({ name })}
      />
      {onRemove && (
        <TovemaPressable
          aria-label={text('app.general.delete')}
          onPress={onRemove}
          hitSlop={14}
          style={{ position: 'absolute', right: 0, top: space.l }}
        >
          <CustomIcon name="delete" size="s" color={color} />
        </TovemaPressable>
      )}
      {types.length > 1 && (
        <FormPicker
          border
          aria-label={text('app.general.age')}
          value={typeOf(person, types)}
          items={types.map(({ id, description = '' }) => ({ value: id, label: description }))}
          onValueChange={type => onChange({ type })}
          style={{ marginTop: space.s }}
        />
      )}
    </View>
  );
}
