import { useRef } from 'react';
import { View } from 'react-native';
import { useText } from '@/i18n/texts';
import { FormControl } from '@/ui/forms/FormControl';
import type { TextFieldHandle } from '@/ui/forms/TextField';
import { isRight, type OrderFormValues } from '../../rules/order';

interface Props {
  values: OrderFormValues;
  onChange: (changed: Partial<OrderFormValues>) => void;
}

/** Shows the contact fields. Each field appears when the field before it is valid. */
export function ContactFields({ values, onChange }: Props) {
  const text = useText();
  const phone = useRef<TextFieldHandle>(null);
  const { name, email, accommodationNumber = '' } = values;
  return (
    <View>
      {values.timeslot !== undefined && (
        <FormControl
          testID="name-input"
          label={text('app.forms.labels.name')}
          value={name}
          isValid={isRight.name(values)}
          onChangeText={name => onChange({ name })}
          textContentType="name"
          autoCapitalize="words"
          submitBehavior="submit"
          onSubmitEditing={() => phone.current?.focus()}
        />
      )}
      {isRight.name(values) && (
        <FormControl
          ref={phone}
          testID="phone-input"
          label={text('app.forms.labels.phone')}
          value={values.phone}
          isValid={isRight.phone(values)}
          onChangeText={phone => onChange({ phone })}
          textContentType="telephoneNumber"
          keyboardType="phone-pad"
        />
      )}
      {isRight.phone(values) && (
        <FormControl
          testID="email-input"
          label={`${text('app.forms.labels.email')} ${text('app.forms.labels.email.explanation')}`}
          value={email}
          isValid={isRight.email(values)}
          onChangeText={email => onChange({ email: email.trim() })}
          textContentType="emailAddress"
          keyboardType="email-address"
          autoCapitalize="none"
        />
      )}
      {isRight.email(values) && (
        <FormControl
          testID="accommodation-input"
          label={text('app.forms.labels.accommodationnumber')}
          value={accommodationNumber}
          isValid={isRight.accommodationNumber(values)}
          onChangeText={accommodationNumber => onChange({ accommodationNumber })}
        />
      )}
    </View>
  );
}
