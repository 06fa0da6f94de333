import { render, screen } from '@testing-library/react-native';
import { SaltoKS } from '@/domains/key';
import { App } from './App';

test('the app starts on a phone and initialises the lock SDK', async () => {
  const initialize = jest.spyOn(SaltoKS, 'initialize');
  await render(<App />);
  expect(await screen.findAllByText(/\w/)).not.toHaveLength(0);
  expect(initialize).toHaveBeenCalled();
});
