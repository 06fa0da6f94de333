import { View } from 'react-native';
import { useText } from '@/i18n/texts';
import { TovemaPressable } from '../buttons/TovemaPressable';
import { RadioButton } from '../selection/RadioList';
import { Text } from '../text/Text';
import { useTheme } from '../theme/ThemeProvider';
import { RequiredMark } from './RequiredMark';

const genders = [
  { value: 1, label: 'app.forms.labels.gender.man' },
  { value: 2, label: 'app.forms.labels.gender.woman' },
  { value: 0, label: 'app.forms.labels.gender.other' },
] as const;

interface Props {
  /** Selected gender: 0 is other, 1 is man, 2 is woman. */
  selected?: number;
  onSelect: (gender: number) => void;
  showOther?: boolean;
  optional?: boolean;
}

export function GenderSelector({ selected, onSelect, showOther = true, optional = false }: Props) {
  const text = useText();
  const { space } = useTheme();
  const offered = genders.filter(({ value }) => showOther || value !== 0);

  return (
    <View
      role="radiogroup"
      aria-label={text('app.forms.labels.gender')}
      style={{ paddingBottom: space.xl }}
    >
      <View style={{ flexDirection: 'row', paddingBottom: 6 }}>
        <Text bold>{text('app.forms.labels.gender')}</Text>
        {!optional && <RequiredMark />}
      </View>
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', columnGap: space.xl }}>
        {offered.map(({ value, label }) => (
          <TovemaPressable
            key={value}
            role="radio"
            aria-checked={value === selected}
            onPress={() => onSelect(value)}
            style={{ flexDirection: 'row', alignItems: 'center', gap: space.m, minHeight: 44 }}
          >
            <RadioButton selected={value === selected} />
            <Text>{text(label)}</Text>
          </TovemaPressable>
        ))}
      </View>
    </View>
  );
}
