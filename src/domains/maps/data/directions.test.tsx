import { renderHook } from '@testing-library/react-native';
import { useDirections } from './directions';
import { externalNavigateToLocation } from './externalRoute';

const park = { name: 'Heidehof', latitude: 52, longitude: 5, allowAccommodationNavigation: true };
jest.mock('@/records/park', () => ({ useGetPark: () => ({ data: park }) }));
jest.mock('@/records/parks', () => ({ useListedPark: () => undefined }));
jest.mock('./externalRoute', () => ({ externalNavigateToLocation: jest.fn() }));

test.each([
  ['known', 200, { data: { accoGeo: { houseNumber: 12, lat: 52.1, lon: 5.1 } } }, 52.1],
  ['unknown', 200, { data: { accoGeo: null } }, 52],
  ['kept back by a service that fails', 500, {}, 52],
])('to a house whose place is %s there is a way', async (_, status, answer, latitude) => {
  globalThis.fetch = async () => ({ status, json: async () => answer }) as Response;
  const { result } = await renderHook(() => useDirections({ parkCode: 'PKA' }));
  await result.current.toUnit('12');
  expect(externalNavigateToLocation).toHaveBeenLastCalledWith(
    expect.objectContaining({ latitude }),
  );
});
