import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { fireEvent, render, screen } from '@testing-library/react-native';
import * as reservation from '@/records/reservation';
import * as unitTypes from '@/records/unitTypes';
import { Accommodation } from './Accommodation';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useFocusEffect: () => {},
  useNavigation: () => ({ goBack() {} }),
}));
jest.mock('@/records/park', () => ({ useGetPark: () => ({}) }));

test('shows a retry button when the accommodation can’t be loaded, even while the app retries', async () => {
  const client = new QueryClient();
  const types = { isFetching: true, errorUpdateCount: 0, failureCount: 0, refetch: jest.fn() };
  const shown = (query: object) => {
    jest.spyOn(unitTypes, 'useUnitType').mockReturnValue({ query, isPending: true } as never);
    return (
      <QueryClientProvider client={client}>
        <Accommodation route={{ params: {} } as never} />
      </QueryClientProvider>
    );
  };
  jest.spyOn(reservation, 'useGetReservation').mockReturnValue({ data: {} } as never);

  await render(shown(types));
  expect(screen.getByRole('progressbar')).toBeTruthy();
  await screen.rerender(shown({ ...types, failureCount: 2 }));
  expect(screen.getByTestId('load-again')).toBeEnabled();
  await screen.rerender(shown({ ...types, isFetching: false, errorUpdateCount: 1 }));
  await fireEvent.press(screen.getByTestId('load-again'));
  expect(types.refetch).toHaveBeenCalled();
});
