import type { ReactNode } from 'react';
import { useText } from '@/i18n/texts';
import { FormControl } from '../../forms/FormControl';
import type { BookingFormValues, FormState } from '../form';
import { StepBody } from './StepBody';

interface Props {
  form: FormState<BookingFormValues>;
  /** Additional questions, shown below the field for remarks. */
  children?: ReactNode;
}

export function StepRemarks({ form: { values, change }, children }: Props) {
  const text = useText();
  return (
    <StepBody title={text('app.forms.step.remarks.title')}>
      <FormControl
        optional
        multiline
        isValid
        testID="remarks-input"
        aria-label={text('app.forms.labels.remarks')}
        value={values.remarks}
        onChangeText={remarks => change({ remarks })}
      />
      {children}
    </StepBody>
  );
}
