import type { ReservationRecord } from '@/records/reservationRecord';
import { composeFullName } from '@/records/rules/fullName';

type Person = NonNullable<ReservationRecord['mainTenant']>;

/** Returns the full name of a person. */
export const nameOf = (person?: Pick<Person, 'firstName' | 'middleName' | 'lastName'> | null) =>
  person ? composeFullName(person.firstName, person.middleName, person.lastName) : '';
