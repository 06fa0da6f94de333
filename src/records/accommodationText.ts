import { getCurrentUnix } from '@/core/clock';
import { useText } from '@/i18n/texts';
import type { ReservationRecord } from './reservationRecord';
import { getAccommodationCodeText } from './rules/accommodationText';
import { useGetUnitTypes } from './unitTypes';

/**
 * Returns the accommodation number and the accommodation type of a booking, as texts for the guest.
 */
export function useAccommodationCodeText({
  reservation,
  isDetailPage = false,
}: {
  reservation?: ReservationRecord;
  /**
   * True on a screen about a single accommodation. Everywhere else, a booking with several
   * accommodations is only called "Multiple accommodations".
   */
  isDetailPage?: boolean;
}) {
  const text = useText();
  const { parkCode, accommodationCode } = reservation ?? {};
  const { data: unitTypes } = useGetUnitTypes({ parkCode });
  const unitType = unitTypes?.find(({ code }) => code && code === accommodationCode);
  return getAccommodationCodeText(text, getCurrentUnix(), reservation, unitType, isDetailPage);
}
