import { useText } from '@/i18n/texts';
import { TovemaPressable } from '../../buttons/TovemaPressable';
import { FormCheckBox } from '../../selection/FormCheckBox';
import { Text } from '../../text/Text';
import { useTheme } from '../../theme/ThemeProvider';
import type { BookingFormValues, FormState } from '../form';
import { NumberControl } from '../NumberControl';

/** Asks about symptoms and the number of households. Only some parks require these answers. */
export function HealthQuestions({ form }: { form: FormState<BookingFormValues> }) {
  const text = useText();
  const { space } = useTheme();
  const { hasNoSymptoms = false, households = 0 } = form.values;
  return (
    <>
      <TovemaPressable
        role="checkbox"
        aria-checked={hasNoSymptoms}
        onPress={() => form.change({ hasNoSymptoms: !hasNoSymptoms })}
        style={{ flexDirection: 'row', alignItems: 'center', gap: space.xl }}
      >
        <FormCheckBox value={hasNoSymptoms} />
        <Text size="s" bold style={{ flex: 1 }}>
          {text('app.forms.labels.covid')}
        </Text>
      </TovemaPressable>
      <NumberControl
        title={text('app.forms.labels.numberofhouseholds')}
        value={households}
        minimum={1}
        onChange={count => form.change(latest => ({ households: count(latest.households ?? 0) }))}
      />
    </>
  );
}
