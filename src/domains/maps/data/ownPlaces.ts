import { useQueries, useQuery } from '@tanstack/react-query';
import { useTestSettings } from '@/records/demo/testSettings';
import { useGetReservations } from '@/records/reservations';
import { requestPosition } from './accommodationPosition';

/**
 * Returns the guest's own accommodations at a park, with their coordinates. Accommodations without
 * known coordinates are left out.
 */
export function useOwnPlaces({ parkCode }: { parkCode: string }) {
  const { data } = useGetReservations();
  // Leaves out shared bookings, because they have no park code in the list of bookings.
  const bookings = (data?.activeBookings ?? []).flatMap(booking =>
    'parkCode' in booking && booking.parkCode === parkCode ? [booking] : [],
  );
  const places = useQueries({
    queries: bookings.map(({ unitCode, unitTypeIndicator }) => {
      const place = {
        parkCode,
        accommodationNumber: unitCode ?? '',
        unitTypeIndicator: unitTypeIndicator ?? ('BUNGALOW' as const),
      };
      return {
        queryKey: ['getAccoGeo', place],
        queryFn: () => requestPosition(place),
        enabled: Boolean(unitCode),
      };
    }),
  });
  const own = bookings.flatMap((booking, index) => {
    const { lat, lon, houseNumber } = places[index]?.data ?? {};
    return lat && lon ? [{ booking, houseNumber, latitude: lat, longitude: lon }] : [];
  });
  // Removes duplicates. A guest who extends the stay has two bookings for the same accommodation.
  return own.filter(
    ({ houseNumber }, index) => own.findIndex(each => each.houseNumber === houseNumber) === index,
  );
}

/** Returns the coordinates of the accommodation that a developer has entered in the debug menu. */
export function useMockedPlace({ parkCode }: { parkCode: string }) {
  const { mockedAccommodationNumber = '' } = useTestSettings();
  const place = {
    parkCode,
    accommodationNumber: mockedAccommodationNumber,
    unitTypeIndicator: 'BUNGALOW' as const,
  };
  const { data } = useQuery({
    queryKey: ['getAccoGeo', place],
    queryFn: () => requestPosition(place),
    enabled: mockedAccommodationNumber !== '',
  });
  const { lat, lon, houseNumber } = data ?? {};
  return lat && lon ? [{ houseNumber, latitude: lat, longitude: lon }] : [];
}
