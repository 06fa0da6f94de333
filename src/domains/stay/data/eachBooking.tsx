import { useEffect, useState } from 'react';
import { useGetReservation } from '@/records/reservation';
import type { ReservationRecord } from '@/records/reservationRecord';

interface ProbeProps {
  reference: string;
  report: (reference: string, booking: ReservationRecord) => void;
}

function Probe({ reference, report }: ProbeProps) {
  // The list does not know what is left to do.
  const { data } = useGetReservation({ bookingReference: reference, includeMeta: false });
  useEffect(() => {
    if (data) report(reference, data);
  }, [reference, data, report]);
  return null;
}

/**
 * Reads several bookings at once; one that is not there yet is missing. `probes` has to be drawn:
 * it shows nothing.
 */
export function useEachBooking(references: string[]) {
  const [known, setKnown] = useState<Record<string, ReservationRecord>>({});
  const [report] = useState(
    () => (reference: string, booking: ReservationRecord) =>
      setKnown(current => ({ ...current, [reference]: booking })),
  );
  return {
    records: references.map((reference): ReservationRecord | undefined => known[reference]),
    probes: references.map(reference => (
      <Probe key={reference} reference={reference} report={report} />
    )),
  };
}
