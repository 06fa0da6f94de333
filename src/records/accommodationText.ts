import { getCurrentUnix } from '@/core/clock';
import { useText } from '@/i18n/texts';
import type { ReservationRecord } from './reservationRecord';
import { getAccommodationCodeText } from './rules/accommodationText';
import { useGetUnitTypes } from './unitTypes';

/** Returns the texts that describe a booking's accommodation. */
export function useAccommodationCodeText({
  reservation,
  isDetailPage = false,
}: {
  reservation?: ReservationRecord;
  /**
   * True on a screen about one accommodation, which then also names an accommodation of a combined
   * booking.
   */
  isDetailPage?: boolean;
}) {
  const text = useText();
  const { parkCode, accommodationCode } = reservation ?? {};
  const { data: unitTypes } = useGetUnitTypes({ parkCode });
  const unitType = unitTypes?.find(({ code }) => code && code === accommodationCode);
  return getAccommodationCodeText(text, getCurrentUnix(), reservation, unitType, isDetailPage);
}
