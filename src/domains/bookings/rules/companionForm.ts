import { isValidPhone } from '@/core/contact';
import { addDays, addYears } from '@/i18n/dates';
import type { Address, ReservationRecord } from '@/records/reservationRecord';
import { composeFullName } from '@/records/rules/fullName';
import { calendarDayOf, secondsOfDay } from '@/ui/forms/calendarDay';
import { getCompanions } from './travelCompany';

export interface CompanionForm {
  gender: number;
  firstName: string;
  middleName: string;
  lastName: string;
  /**
   * Date of birth in unix seconds, as a text. An empty text means that it is missing, and "0" is 1
   * January 1970.
   */
  birthDate: string;
  phone: string;
  email: string | null;
  /** Address that is selected in the form's list of addresses until the guest picks another one. */
  address?: Address;
  /**
   * The person's own address, saved or newly entered. It is undefined if a companion has the lead
   * guest's address, or if the lead guest has the booker's address.
   */
  customAddress?: Address;
  /**
   * Address that the guest has replaced with a new one. The form no longer offers the replaced
   * address.
   */
  updatedAddress?: Address;
}

export interface AddressChoice {
  address: Address;
  fullName: string;
  custom: boolean;
}

/**
 * Person whose details the form contains: the lead guest if `isContactPerson` is true, or else the
 * companion with the sequence number `index`.
 */
export interface Subject {
  index: number;
  isContactPerson: boolean;
}

const parts = ['city', 'houseNumber', 'houseNumberExtension', 'postalCode', 'streetName'] as const;

export const isSameAddress = (a?: Address | null, b?: Address | null) =>
  Boolean(a && b) && parts.every(part => (a?.[part] || '') === (b?.[part] || ''));

const hasStreet = (address?: Address | null) => Boolean(address?.streetName);

export const findPerson = (reservation: ReservationRecord, { index, isContactPerson }: Subject) =>
  isContactPerson
    ? reservation.mainTenant
    : getCompanions(reservation).find(({ sequenceNumber }) => sequenceNumber === index);

/**
 * Returns the person whose address the form offers first. For companions, this is the lead guest.
 * For the lead guest, it is the booker, or the lead guest if the booker has no address.
 */
const getHost = (
  { contractRelation, mainTenant }: ReservationRecord,
  { isContactPerson }: Subject,
) => (isContactPerson && hasStreet(contractRelation?.address) ? contractRelation : mainTenant);

export function getInitialForm(reservation: ReservationRecord, subject: Subject): CompanionForm {
  const person = findPerson(reservation, subject);
  const home = getHost(reservation, subject)?.address ?? undefined;
  const own = hasStreet(person?.address) ? (person?.address ?? undefined) : undefined;
  return {
    gender: person?.gender ?? 0,
    firstName: person?.firstName ?? '',
    middleName: person?.middleName ?? '',
    lastName: person?.lastName ?? '',
    // Removes the time of day, which earlier versions of the app have saved with some birth dates.
    birthDate:
      person?.birthdate == null ? '' : String(secondsOfDay(calendarDayOf(person.birthdate))),
    phone: person?.phone ?? '',
    email: person?.email ?? null,
    address: own ?? home,
    customAddress: isSameAddress(own, home) ? undefined : own,
  };
}

/**
 * Returns the addresses that the form offers: each address of the travel party once, and then the
 * person's own address.
 */
export function getAddressChoices(
  reservation: ReservationRecord,
  subject: Subject,
  { customAddress, updatedAddress }: Pick<CompanionForm, 'customAddress' | 'updatedAddress'>,
): AddressChoice[] {
  const host = getHost(reservation, subject);
  const others = getCompanions(reservation).filter(
    ({ sequenceNumber }) => sequenceNumber !== subject.index,
  );
  const isOwn = hasStreet(customAddress) && !isSameAddress(customAddress, host?.address);
  const choices: AddressChoice[] = [];
  for (const person of [host, ...others]) {
    const address = person?.address;
    const isTaken =
      choices.some(choice => isSameAddress(choice.address, address)) ||
      (isOwn && isSameAddress(customAddress, address)) ||
      isSameAddress(updatedAddress, address);
    if (!address || !hasStreet(address) || isTaken) continue;
    const fullName = composeFullName(person.firstName, person.middleName, person.lastName);
    choices.push({ address, fullName, custom: false });
  }
  if (isOwn && customAddress) choices.push({ address: customAddress, fullName: '', custom: true });
  return choices;
}

export const checkCompanion = (form: CompanionForm, address?: Address) => ({
  firstName: form.firstName !== '',
  lastName: form.lastName !== '',
  birthDate: form.birthDate !== '',
  phone: isValidPhone(form.phone),
  address: Boolean(
    address?.postalCode &&
      address.streetName &&
      address.houseNumber &&
      address.city &&
      address.country?.code,
  ),
});

/** Returns the earliest and latest date of birth for an age category, in unix seconds. */
export function getBirthBounds(
  arrival: number,
  { minAge, maxAge }: { minAge?: number | null; maxAge?: number | null } = {},
) {
  return {
    earliest: maxAge ? addDays(addYears(arrival, -(maxAge + 1)), 1) : Date.UTC(1900, 0, 1) / 1000,
    latest: minAge ? addYears(arrival, -minAge) : undefined,
  };
}

/** Returns the variables of the request that saves the person's details. */
export const toRequest = (
  bookingReference: string,
  sequenceNumber: number,
  form: CompanionForm,
  address: Address,
) => ({
  bookingReference,
  guest: {
    firstName: form.firstName,
    middleName: form.middleName || undefined,
    lastName: form.lastName,
    birthDate: Number(form.birthDate),
    emailAddress: form.email,
    gender: form.gender,
    phone: form.phone,
    sequenceNumber,
    address: {
      city: address.city ?? '',
      countryCode: address.country?.code,
      houseNumberString: String(address.houseNumber ?? ''),
      houseNumberExtension: address.houseNumberExtension,
      postalCode: address.postalCode ?? '',
      street: address.streetName ?? '',
    },
  },
});
