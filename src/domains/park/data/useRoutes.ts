import { useDirections } from '@/domains/maps';
import type { OfPark } from '@/records/parks';
import { useGetReservation } from '@/records/reservation';

interface Options extends OfPark {
  bookingReference?: string;
}

/** The ways to a park and to the guest's own accommodation there, be it a house or a pitch. */
export function useRoutes({ parkCode, bookingReference }: Options) {
  const { toPark, toUnit } = useDirections({ parkCode });
  const { data: reservation } = useGetReservation({ bookingReference });
  return {
    toPark,
    toAccommodation: () =>
      toUnit(reservation?.unitCode, reservation?.unitTypeIndicator ?? undefined),
  };
}
