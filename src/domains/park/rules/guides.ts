import type { ReservationRecord } from '@/records/reservationRecord';
import type { ServerGuide } from '../data/guides';
import type { ReadGuide } from '../data/readGuides';

const DAY = 86_400;

/** Converts a text to a number of days. Returns undefined if the text is empty or not a number. */
const offsetOf = (text?: string | null) => {
  const days = text?.trim() ? Number(text) : Number.NaN;
  return Number.isFinite(days) ? days : undefined;
};

type Stay = Pick<ReservationRecord, 'arrivalDate' | 'departureDate' | 'unitTypeIndicator'>;

/**
 * Returns whether a guide applies to the booking and is already visible. A guide can become visible
 * some days before or after the arrival or departure. `now` is in unix seconds.
 */
function suits(guide: ServerGuide, stay: Stay, now: number) {
  const { arrivalDate, departureDate, unitTypeIndicator } = stay;
  if (unitTypeIndicator && !guide.unitTypes?.includes(unitTypeIndicator)) return false;
  const fromArrival = offsetOf(guide.fromArrivalDay);
  const fromDeparture = offsetOf(guide.fromDepartureDay);
  if (fromArrival === undefined && fromDeparture === undefined) return true;
  if (fromArrival !== undefined && arrivalDate) return now >= arrivalDate + fromArrival * DAY;
  if (fromDeparture !== undefined && departureDate) {
    return now >= departureDate + fromDeparture * DAY;
  }
  return false;
}

export const getGuidesBasedOnBooking = (guides: ServerGuide[], stay: Stay, now: number) =>
  guides.filter(guide => suits(guide, stay, now));

export const checkIfGuideIsRead = (
  guide: { id: string | null; bookingReference?: string },
  readGuides: ReadGuide[],
) =>
  readGuides.some(
    ({ id, bookingReference }) =>
      id === guide.id && (!bookingReference || bookingReference === guide.bookingReference),
  );

/**
 * Returns the number by which the guides are sorted: `fromArrivalDay` or, if this is missing or 0,
 * `fromDepartureDay`. The order is only approximate, because the two numbers count from different
 * days.
 */
const dateKey = ({ fromArrivalDay, fromDepartureDay }: ServerGuide) =>
  offsetOf(fromArrivalDay) || offsetOf(fromDepartureDay) || 0;

/**
 * Sorts the guides: unread guides first, and then by the day from which they are visible, the
 * latest first.
 */
export const orderGuides = <Guide extends ServerGuide>(guides: Guide[], readGuides: ReadGuide[]) =>
  [...guides].sort(
    (a, b) =>
      Number(checkIfGuideIsRead(a, readGuides)) - Number(checkIfGuideIsRead(b, readGuides)) ||
      dateKey(b) - dateKey(a),
  );

/** Replaces the placeholder "{parkname}" in the guide's texts with the park's name. */
export function nameThePark<Guide extends ServerGuide>(guide: Guide, parkName: string): Guide {
  const named = (text: string | null) => (text ?? '').replace(/\{parkname\}/gi, () => parkName);
  return {
    ...guide,
    superTitle: named(guide.superTitle),
    title: named(guide.title),
    slides:
      guide.slides?.map(slide => ({
        ...slide,
        superTitle: named(slide.superTitle),
        title: named(slide.title),
        text: named(slide.text),
      })) ?? null,
  };
}

export function getStayStatusToLog(status?: ReservationRecord['status']) {
  if (!status) return 'unknown';
  if (status === 'ARRIVED') return 'during_stay';
  return status === 'DEPARTED' ? 'after_stay' : 'before_stay';
}
