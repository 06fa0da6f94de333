import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { ForWho } from './WishFields';

const companions = ['Jack', 'Lily', 'Oscar'];

function Form() {
  const [chosen, setChosen] = useState<string[]>([]);
  return <ForWho me="Emma" companions={companions} chosen={chosen} onChange={setChosen} />;
}

test('pressing a person in the wish form selects them, and pressing them again clears the selection', async () => {
  await render(<Form />);
  const boxes = () => screen.getAllByRole('checkbox');
  for (const place of [0, 1, 2, 3, 2]) await fireEvent.press(boxes()[place] as never);
  const ticked = boxes().map(box => box.props.accessibilityState?.checked);
  expect(ticked).toEqual([true, true, false, true]);
});
