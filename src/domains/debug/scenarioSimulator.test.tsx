import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { use } from 'react';
import { Text } from 'react-native';
import { onShake } from '@/platform/shake';
import { TestSettingsProvider, useTestSettings } from '@/records/demo/testSettings';
import { UserContext } from '@/session/userContext';
import { PopupProvider } from '@/ui/popup/PopupProvider';
import { useShakeScenarioSimulator } from './data/scenarioSimulator';

jest.mock('@/platform/shake', () => ({ onShake: jest.fn(() => () => {}) }));
// Loads only the scenario simulator, because the test needs no other debug screen.
jest.mock('./lazy', () => ({
  part: () => jest.requireActual('./screens/ScenarioSimulator').ScenarioSimulator,
}));

const client = new QueryClient();
const shake = () => act(async () => jest.mocked(onShake).mock.lastCall?.[0]());

function App() {
  useShakeScenarioSimulator();
  const { mockReservations, demoReservationOverrides } = useTestSettings();
  return (
    <Text testID="stage">
      {JSON.stringify([mockReservations.length, demoReservationOverrides])}
    </Text>
  );
}

const Demo = ({ demoMode }: { demoMode: boolean }) => (
  <QueryClientProvider client={client}>
    <UserContext.Provider value={{ ...use(UserContext), demoMode }}>
      <TestSettingsProvider>
        <PopupProvider>
          <App />
        </PopupProvider>
      </TestSettingsProvider>
    </UserContext.Provider>
  </QueryClientProvider>
);

const stage = () =>
  JSON.parse(screen.getByTestId('stage', { includeHiddenElements: true }).props.children);

test('selecting a scenario keeps the changes from earlier scenarios and deletes the cached responses', async () => {
  await render(<Demo demoMode />);
  await shake();
  client.setQueryData(['old'], 'answer');
  await fireEvent.press(await screen.findByTestId('set-park-PKC'));
  expect(client.getQueryData(['old'])).toBeUndefined();
  await fireEvent.press(screen.getByTestId('set-state-ARRIVED'));
  await fireEvent.press(screen.getByTestId('set-park-NONE'));
  const changes = { parkCode: 'PKC', status: 'ARRIVED', holidayStarted: true };
  expect(stage()).toEqual([0, changes]);

  await fireEvent.press(screen.getByTestId('set-state-BOOKED'));
  expect(stage()).toEqual([5, { ...changes, status: 'BOOKED', holidayStarted: false }]);
  await shake();
  expect(screen.queryByTestId('set-state-BOOKED')).toBeNull();
});

test('shaking the phone has no effect outside the demo mode', async () => {
  jest.mocked(onShake).mockClear();
  client.setQueryData(['kept'], 'answer');
  await render(<Demo demoMode={false} />);
  expect(onShake).not.toHaveBeenCalled();
  expect(client.getQueryData(['kept'])).toBe('answer');
});
