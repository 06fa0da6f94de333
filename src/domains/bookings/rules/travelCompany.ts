import type { Text } from '@/i18n/texts';
import type { ReservationRecord } from '@/records/reservationRecord';

export type Companion = NonNullable<NonNullable<ReservationRecord['travelCompanions']>[number]>;

/** A place in the travel party. An empty one has only a sequence number. */
type CompanionSlot = Partial<Companion> & { sequenceNumber: number | null };

export const getCompanions = ({ travelCompanions }: ReservationRecord = {}) =>
  travelCompanions ?? [];

/**
 * Returns a slot for each guest of the booking except the lead guest. Slots without a person get
 * the next sequence numbers.
 */
export function getCompanionSlots(reservation?: ReservationRecord): CompanionSlot[] {
  const places = Math.max(0, (reservation?.totalGuests ?? 0) - 1);
  const companions = getCompanions(reservation);
  const last = Math.max(1, ...companions.map(({ sequenceNumber }) => sequenceNumber ?? 0));
  return Array.from(
    { length: places },
    (_, index) => companions[index] ?? { sequenceNumber: last + index - companions.length + 1 },
  );
}

/**
 * Returns whether the lead guest has made the booking. If both relation numbers are missing, the
 * result is true.
 */
export const isBooker = ({ mainTenant, contractRelation }: ReservationRecord = {}) =>
  (mainTenant?.relationNumber ?? null) === (contractRelation?.relationNumber ?? null);

interface Stay {
  arrivalDate?: number | string | null;
  departureDate?: number | string | null;
}

/**
 * Returns the companion's own arrival and departure, or undefined if they are those of the booking.
 */
export function getOwnStay(slot: Stay, reservation: Stay) {
  const [arrival, departure] = [Number(slot.arrivalDate), Number(slot.departureDate)];
  if (!arrival || !departure || !reservation.arrivalDate || !reservation.departureDate) return;
  const isSame =
    arrival === Number(reservation.arrivalDate) && departure === Number(reservation.departureDate);
  return isSame ? undefined : { arrival, departure };
}

type Ages = Pick<CompanionSlot, 'ageCategory' | 'minAge' | 'maxAge'>;

/**
 * Returns a text like "Adult 18+" or "Child 3 to 12 years", or an empty text if the ages are
 * unknown.
 */
export function getAgeCategoryText(text: Text, { ageCategory, minAge, maxAge }: Ages) {
  if (!minAge && !maxAge) return '';
  const labels = {
    ADULT: 'app.general.ageCategory.adult',
    CHILD: 'app.general.ageCategory.child',
    BABY: 'app.general.ageCategory.baby',
    PET: null,
  } as const;
  const label = ageCategory && labels[ageCategory];
  const ages =
    ageCategory === 'ADULT' || !maxAge
      ? `${minAge ?? 0}+`
      : `${minAge ?? 0} ${text('app.general.ageInYears.to')} ${maxAge} ${text(
          maxAge === 1 ? 'app.general.ageInYears.singular' : 'app.general.ageInYears.plural',
        )}`;
  return label ? `${text(label)} ${ages}` : ages;
}
