import type { ReservationRecord } from '@/records/reservationRecord';
import { composeFullName } from '@/records/rules/fullName';

type Person = NonNullable<ReservationRecord['mainTenant']>;

/** By their names the guest chooses people. */
export const nameOf = (person?: Pick<Person, 'firstName' | 'middleName' | 'lastName'> | null) =>
  person ? composeFullName(person.firstName, person.middleName, person.lastName) : '';
