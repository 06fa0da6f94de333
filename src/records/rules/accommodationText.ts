import type { Text } from '@/i18n/texts';
import type { ReservationRecord } from '../reservationRecord';
import type { UnitType } from '../unitTypes';

export interface AccommodationCodeText {
  number: string;
  /** Undefined until the park's accommodation types are loaded. */
  type?: string;
  /**
   * False if `number` is empty, or if it only says that the accommodation number isn't known yet.
   */
  hasNumber: boolean;
}

type Stay = Pick<
  ReservationRecord,
  'unitTypeIndicator' | 'unitCodeIsPreference' | 'accommodationCode'
>;

/**
 * Returns whether the guest has booked only a type of pitch, and not a particular pitch.
 * `unitCodeIsPreference` is true if the guest has chosen a particular pitch.
 */
const isAnyPitch = ({ unitTypeIndicator, unitCodeIsPreference }: Stay) =>
  unitTypeIndicator === 'CAMPING' && !unitCodeIsPreference;

export const getAccommodationType = (stay: Stay, unitType?: UnitType) =>
  isAnyPitch(stay)
    ? (stay.accommodationCode ?? undefined)
    : unitType && [unitType.name, unitType.code].filter(Boolean).join(' ');

/** Returns the texts that describe a booking's accommodation. `now` is in unix seconds. */
export function getAccommodationCodeText(
  text: Text,
  now: number,
  reservation?: ReservationRecord,
  unitType?: UnitType,
  isDetailPage = false,
): AccommodationCodeText {
  if (!reservation) return { number: '', type: '', hasNumber: false };
  const { unitCode, unitCodeIsPreference, arrivalDate } = reservation;
  const isCamping = reservation.unitTypeIndicator === 'CAMPING';
  const type = getAccommodationType(reservation, unitType);
  if (isAnyPitch(reservation)) return { number: '', type, hasNumber: false };
  if (reservation.combiReference && !isDetailPage) {
    return { number: '', type: text('app.reservation.multipleAccommodations'), hasNumber: false };
  }
  const label = text(isCamping ? 'app.forms.labels.campingNumber' : 'app.forms.labels.houseNumber');
  // The accommodation can still change before the arrival, unless the guest has booked this
  // particular one.
  const isAhead = arrivalDate && arrivalDate > now && reservation.status !== 'CANCELLED';
  const provisional = isAhead && !unitCodeIsPreference;
  const mark = provisional ? ` (${text('app.reservation.unitCodeIsNotConfirmed')})` : '';
  return {
    number: `${label} ${unitCode || text('app.reservation.unknownAccoNr')}${mark}`,
    type,
    hasNumber: Boolean(unitCode),
  };
}
