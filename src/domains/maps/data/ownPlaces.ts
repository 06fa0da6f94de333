import { useQueries, useQuery } from '@tanstack/react-query';
import { useTestSettings } from '@/records/demo/testSettings';
import { useGetReservations } from '@/records/reservations';
import { requestPosition } from './accommodationPosition';

/** Where the guest's own houses and pitches at a park lie, as far as the service knows. */
export function useOwnPlaces({ parkCode }: { parkCode: string }) {
  const { data } = useGetReservations();
  // A booking that a companion has shared doesn't say where it is.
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
  // Who stays on in the same house has a booking for each part of the stay.
  return own.filter(
    ({ houseNumber }, index) => own.findIndex(each => each.houseNumber === houseNumber) === index,
  );
}

/** The house that a developer has asked for, where the park knows one of that number. */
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
