import type { ReservationRecord } from '@/records/reservationRecord';
import { composeFullName } from '@/records/rules/fullName';

type Person = NonNullable<ReservationRecord['mainTenant']>;

export const nameOf = (person?: Pick<Person, 'firstName' | 'middleName' | 'lastName'> | null) =>
  person ? composeFullName(person.firstName, person.middleName, person.lastName) : '';
