import { renderHook } from '@testing-library/react-native';
import { useDirections } from './directions';
import { externalNavigateToLocation } from './externalRoute';

const park = { name: 'Heidehof', latitude: 52, longitude: 5, allowAccommodationNavigation: true };
const listed = { name: 'Heidehof', latitude: 52.2, longitude: 5 };
const mockPark = jest.fn((): object | undefined => park);
jest.mock('@/records/park', () => ({ useGetPark: () => ({ data: mockPark() }) }));
jest.mock('@/records/parks', () => ({ useListedPark: () => listed }));
jest.mock('./externalRoute', () => ({ externalNavigateToLocation: jest.fn() }));

test.each([
  ['known', 200, { data: { accoGeo: { houseNumber: 12, lat: 52.1, lon: 5.1 } } }, 52.1],
  ['unknown', 200, { data: { accoGeo: null } }, 52],
  ['unavailable because the service fails', 500, {}, 52],
])(
  'the route leads to the accommodation when its coordinates are known, and otherwise to the park: %s',
  async (_, status, answer, latitude) => {
    globalThis.fetch = async () => ({ status, json: async () => answer }) as Response;
    const { result } = await renderHook(() => useDirections({ parkCode: 'PKA' }));
    await result.current.toUnit('12');
    expect(externalNavigateToLocation).toHaveBeenLastCalledWith(
      expect.objectContaining({ latitude }),
    );
  },
);

test('uses the coordinates from the list of parks when the park’s own record isn’t loaded', async () => {
  mockPark.mockReturnValue(undefined);
  const { result } = await renderHook(() => useDirections({ parkCode: 'PKA' }));
  result.current.toPark();
  expect(externalNavigateToLocation).toHaveBeenLastCalledWith(listed);
});
