import { fireEvent, render, screen } from '@testing-library/react-native';
import { FormPicker } from './FormPicker';

const items = ['BE', 'DE', 'NL'].map(value => ({ value, label: `Country ${value}` }));

test('on iOS, a value changes only after the guest has confirmed it', async () => {
  const choose = jest.fn();
  await render(<FormPicker aria-label="Country" value="NL" items={items} onValueChange={choose} />);
  const turnTo = async (newIndex: number | undefined, button: string) => {
    await fireEvent.press(screen.getByText('Country NL'));
    const nativeEvent = { newIndex, newValue: newIndex };
    const wheel = screen.getByTestId('wheel');
    if (newIndex !== undefined) await fireEvent(wheel, 'change', { nativeEvent });
    await fireEvent.press(screen.getByText(button));
    expect(screen.queryByTestId('wheel')).toBeNull();
  };
  await turnTo(0, 'app.general.cancel');
  await turnTo(undefined, 'app.forms.labels.pick');
  expect(choose).not.toHaveBeenCalled();
  await turnTo(1, 'app.forms.labels.pick');
  expect(choose.mock.calls).toEqual([['DE']]);
});
