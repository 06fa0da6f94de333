import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { FormControl } from './FormControl';
import { GenderSelector } from './GenderSelector';

async function leaveField(field: { value: string; isValid: boolean }) {
  await render(<FormControl testID="field" errorMessage="Digits only" {...field} />);
  expect(screen.queryByText('Digits only')).toBeNull();
  await fireEvent(screen.getByTestId('field'), 'blur');
}

test('a field shows its error message after the guest has left it with an invalid value', async () => {
  await leaveField({ value: '06x', isValid: false });
  expect(screen.getByText('Digits only')).toBeTruthy();
});

test.each([
  ['an empty', { value: '', isValid: false }],
  ['a valid', { value: '0612345678', isValid: true }],
])('a field shows no error message after the guest has left it with %s value', async (_, field) => {
  await leaveField(field);
  expect(screen.queryByText('Digits only')).toBeNull();
});

test.each([true, false])(
  'the label of a field has a dot only if the field is required (optional: %s)',
  async optional => {
    await render(
      <>
        <FormControl label="Name" optional={optional} />
        <GenderSelector onSelect={() => {}} optional={optional} />
      </>,
    );
    const dots = screen.container.queryAll(
      ({ props }) => StyleSheet.flatten(props.style)?.borderRadius === 2,
    );
    expect(dots).toHaveLength(optional ? 0 : 2);
  },
);
