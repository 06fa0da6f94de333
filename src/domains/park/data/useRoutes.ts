import { useDirections } from '@/domains/maps';
import { useGetReservation } from '@/records/reservation';

interface Options {
  parkCode?: string | null;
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
