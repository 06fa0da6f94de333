import { fireEvent, render, screen } from '@testing-library/react-native';
import { FormControl } from './FormControl';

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
