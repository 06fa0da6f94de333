import { getCurrentUnix } from '@/core/clock';
import { useText } from '@/i18n/texts';
import type { ReservationRecord } from './reservationRecord';
import { getAccommodationCodeText } from './rules/accommodationText';
import { useGetUnitTypes } from './unitTypes';

/** What the guest reads of a booking's accommodation. */
export function useAccommodationCodeText({
  reservation,
  isDetailPage = false,
}: {
  reservation?: ReservationRecord;
  /** Of a combination, the page is about this one accommodation. */
  isDetailPage?: boolean;
}) {
  const text = useText();
  const { parkCode, accommodationCode } = reservation ?? {};
  const { data: unitTypes } = useGetUnitTypes({ parkCode });
  const unitType = unitTypes?.find(({ code }) => code && code === accommodationCode);
  return getAccommodationCodeText(text, getCurrentUnix(), reservation, unitType, isDetailPage);
}
