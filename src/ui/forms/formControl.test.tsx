import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { FormControl } from './FormControl';
import { GenderSelector } from './GenderSelector';

test.each([
  ['once it is left with something wrong', { value: '06x', isValid: false }, true],
  ['not while it is empty', { value: '', isValid: false }, false],
  ['not while it is right', { value: '0612345678', isValid: true }, false],
])('a field says what it wants, %s', async (_, field, isTold) => {
  await render(<FormControl testID="field" errorMessage="Digits only" {...field} />);
  expect(screen.queryByText('Digits only')).toBeNull();
  await fireEvent(screen.getByTestId('field'), 'blur');
  expect(screen.queryAllByText('Digits only')).toHaveLength(isTold ? 1 : 0);
});

test.each([true, false])('a dot marks what has to be filled in: optional %s', async optional => {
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
});
