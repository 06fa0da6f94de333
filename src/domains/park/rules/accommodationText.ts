import type { Text } from '@/app/i18n/texts';
import type { ReservationRecord, UnitType } from '@/domains/bookings';

export interface AccommodationCodeText {
  number: string;
  /** Unknown until the park's accommodation types are there. */
  type?: string;
  /** The booking has a number of its own, not just a line about one. */
  hasNumber: boolean;
}

/** What the guest reads of the accommodation. `now` is in unix seconds. */
export function getAccommodationCodeText(
  text: Text,
  now: number,
  reservation?: ReservationRecord,
  unitType?: UnitType,
  isDetailPage = false,
): AccommodationCodeText {
  if (!reservation) return { number: '', type: '', hasNumber: false };
  const { unitCode, unitCodeIsPreference, arrivalDate, accommodationCode } = reservation;
  const isCamping = reservation.unitTypeIndicator === 'CAMPING';
  if (isCamping && !unitCodeIsPreference) {
    return { number: '', type: accommodationCode ?? undefined, hasNumber: false };
  }
  if (reservation.combiReference && !isDetailPage) {
    return { number: '', type: text('app.reservation.multipleAccommodations'), hasNumber: false };
  }
  const label = text(isCamping ? 'app.forms.labels.campingNumber' : 'app.forms.labels.houseNumber');
  // Before the arrival a house may still change, unless the guest booked that very one.
  const isAhead = arrivalDate && arrivalDate > now && reservation.status !== 'CANCELLED';
  const provisional = isAhead && !unitCodeIsPreference;
  const mark = provisional ? ` (${text('app.reservation.unitCodeIsNotConfirmed')})` : '';
  return {
    number: `${label} ${unitCode || text('app.reservation.unknownAccoNr')}${mark}`,
    type: unitType && [unitType.name, unitType.code].filter(Boolean).join(' '),
    hasNumber: Boolean(unitCode),
  };
}
