import { render, screen } from '@testing-library/react-native';
import { App } from './App';

test('the app starts on a phone', async () => {
  await render(<App />);
  expect(await screen.findAllByText(/\w/)).not.toHaveLength(0);
});
