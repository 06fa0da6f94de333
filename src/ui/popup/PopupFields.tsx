import type { Dispatch, SetStateAction } from 'react';
import { FormControl } from '../forms/FormControl';

export interface Field {
  id: string;
  value?: string;
  placeholder?: string;
  width?: number;
  textAlign?: 'left' | 'center' | 'right';
  autoFocus?: boolean;
}

interface Props {
  label: string;
  fields: Field[];
  /** Text of each field, by the field's id. */
  values: Record<string, string>;
  setValues: Dispatch<SetStateAction<Record<string, string>>>;
}

export function PopupFields({ label, fields, values, setValues }: Props) {
  return fields.map(({ id, placeholder, width, textAlign = 'left', autoFocus = false }) => (
    <FormControl
      key={id}
      aria-label={label}
      value={values[id] ?? ''}
      placeholder={placeholder}
      onChangeText={value => setValues(current => ({ ...current, [id]: value }))}
      isValid
      optional
      autoCorrect={false}
      autoCapitalize="none"
      textContentType="none"
      returnKeyType="send"
      autoFocus={autoFocus}
      textAlign={textAlign}
      style={{ width: width ?? '100%' }}
    />
  ));
}
