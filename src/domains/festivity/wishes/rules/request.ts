import { getFormattedDate, startOfParkDay } from '@/i18n/dates';
import type { ReservationRecord } from '@/records/reservationRecord';

type Person = NonNullable<ReservationRecord['mainTenant']>;

const GROWN_UP = 18;

/**
 * Returns the person’s age at the end of this year. A person without a birth date counts as born in
 * 1970.
 */
const ageThisYear = (birthdate: Person['birthdate'], now: number) =>
  new Date(now * 1000).getUTCFullYear() - new Date(Number(birthdate ?? 0) * 1000).getUTCFullYear();

/** Describes the travel party for the park’s staff, for example as "2 grownups, 1 child". */
function describeCompany(people: (Pick<Person, 'birthdate'> | null | undefined)[], now: number) {
  const ages = people
    .filter(person => person != null)
    .map(each => ageThisYear(each.birthdate, now));
  const grownups = ages.filter(age => age >= GROWN_UP).length;
  const children = ages.length - grownups;
  return [
    grownups > 0 && `${grownups} grownup${grownups > 1 ? 's' : ''}`,
    children > 0 && `${children} child${children > 1 ? 'ren' : ''}`,
  ]
    .filter(Boolean)
    .join(', ');
}

interface Form {
  wish: string;
  /** Names of the people for whom the guest makes the wish. */
  forWho: string[];
  me: string;
}

/**
 * Returns the request that sends a wish, with the details that the park’s staff need. `now` is in
 * unix seconds.
 */
export function requestOf(booking: ReservationRecord, { wish, forWho, me }: Form, now: number) {
  const { arrivalDate, departureDate, mainTenant, travelCompanions } = booking;
  return {
    message: wish,
    parkReservation: booking.parkCode || '-',
    bookingReference: booking.bookingReference || '-',
    arrivalDate: getFormattedDate(arrivalDate) || '-',
    departureDate: getFormattedDate(departureDate) || '-',
    accommodationNumber: booking.unitCode || '-',
    forWho: forWho.join(', '),
    mainTenant: me,
    travelCompany: describeCompany([...(travelCompanions ?? []), mainTenant], now),
    isCombiBooking: Boolean(booking.combiReference),
    lateWish: Boolean(departureDate && now > startOfParkDay(departureDate)),
  };
}
