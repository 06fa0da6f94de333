import { useState } from 'react';
import { type MessageId, useText } from '@/i18n/texts';
import type { FormState } from '@/ui/booking/form';
import { StepBody } from '@/ui/booking/steps/StepBody';
import { TileRow } from '@/ui/booking/TileRow';
import { FormControl } from '@/ui/forms/FormControl';
import type { IconName } from '@/ui/icons/CustomIcon';
import { Text } from '@/ui/text/Text';
import type { Allergy, Diet, TableValues } from '../rules/tables';
import { AllergyButton } from './AllergyButton';

interface Tile<Code> {
  code: Code;
  icon: IconName;
  label: MessageId;
}

const allergies: Tile<Allergy>[] = [
  { code: 'lactose', icon: 'lactose-intolerant', label: 'app.forms.step.allergy.lactose' },
  { code: 'gluten', icon: 'gluten-free', label: 'app.forms.step.allergy.gluten' },
  { code: 'nuts', icon: 'nut-free', label: 'app.forms.step.allergy.nuts' },
  { code: 'other', icon: 'others', label: 'app.forms.step.diet.other' },
];

const diets: Tile<Diet>[] = [
  { code: 'vegetarian', icon: 'vegetarian', label: 'app.forms.step.diet.vegetarian' },
  { code: 'vegan', icon: 'vegan1', label: 'app.forms.step.diet.vegan' },
  { code: 'other', icon: 'others', label: 'app.forms.step.diet.other' },
];

export function StepDietAllergy({ form: { values, change } }: { form: FormState<TableValues> }) {
  const text = useText();
  return (
    <StepBody title={text('app.forms.step.allergy.title')}>
      <Choices
        name="allergy"
        tiles={allergies}
        chosen={values.allergy}
        onChange={choose => change(({ allergy }) => ({ allergy: choose(allergy) }))}
      />
      <Text type="title" size="l" bold role="heading">
        {text('app.forms.step.diet.title')}
      </Text>
      <Choices
        name="diet"
        tiles={diets}
        chosen={values.diet}
        onChange={choose => change(({ diet }) => ({ diet: choose(diet) }))}
      />
      <FormControl
        optional
        multiline
        isValid
        testID="diet-remarks"
        label={text('app.forms.step.allergyDietRemarks.title')}
        value={values.dietRemarks}
        onChangeText={dietRemarks => change({ dietRemarks })}
      />
    </StepBody>
  );
}

interface ChoicesProps<Code> {
  name: string;
  tiles: Tile<Code>[];
  /** Selected values, in the order in which the guest selected them. */
  chosen: Code[];
  onChange: (choose: (chosen: Code[]) => Code[]) => void;
}

/** Lets the guest select any number of tiles, or "none". */
function Choices<Code extends string>({ name, tiles, chosen, onChange }: ChoicesProps<Code>) {
  const text = useText();
  // True after the guest has pressed "none". Before that, an empty selection only means that the
  // guest hasn't answered yet.
  const [isAnswered, setIsAnswered] = useState(false);
  return (
    <TileRow gap="m">
      <AllergyButton
        icon="cancelled"
        label={text('app.forms.step.diet.none')}
        testID={`${name}-none`}
        selected={isAnswered && chosen.length === 0}
        onPress={() => {
          setIsAnswered(true);
          onChange(() => []);
        }}
      />
      {tiles.map(({ code, icon, label }) => (
        <AllergyButton
          key={code}
          icon={icon}
          label={text(label)}
          testID={`${name}-${code}`}
          selected={chosen.includes(code)}
          onPress={() =>
            onChange(latest =>
              latest.includes(code) ? latest.filter(each => each !== code) : [...latest, code],
            )
          }
        />
      ))}
    </TileRow>
  );
}
