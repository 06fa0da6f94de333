import { useDirections } from '@/domains/maps';
import type { OfPark } from '@/records/parks';
import { useGetReservation } from '@/records/reservation';

interface Options extends OfPark {
  bookingReference?: string;
}

/** Returns functions that show the route to a park or to the guest's accommodation. */
export function useRoutes({ parkCode, bookingReference }: Options) {
  const { toPark, toUnit } = useDirections({ parkCode });
  const { data: reservation } = useGetReservation({ bookingReference });
  return {
    toPark,
    toAccommodation: () =>
      toUnit(reservation?.unitCode, reservation?.unitTypeIndicator ?? undefined),
  };
}
