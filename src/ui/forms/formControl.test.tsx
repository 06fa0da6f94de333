import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { FormControl } from './FormControl';
import { GenderSelector } from './GenderSelector';

test.each([
  ['after the guest has left an invalid field', { value: '06x', isValid: false }, true],
  ['for no empty field', { value: '', isValid: false }, false],
  ['for no valid field', { value: '0612345678', isValid: true }, false],
])('shows its error message %s', async (_, field, isTold) => {
  await render(<FormControl testID="field" errorMessage="Digits only" {...field} />);
  expect(screen.queryByText('Digits only')).toBeNull();
  await fireEvent(screen.getByTestId('field'), 'blur');
  expect(screen.queryAllByText('Digits only')).toHaveLength(isTold ? 1 : 0);
});

test.each([true, false])(
  'has a dot at the label of a required field: optional is %s',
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
