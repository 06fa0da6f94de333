import { getFullName, type ReservationRecord } from '@/domains/bookings';

type Person = NonNullable<ReservationRecord['mainTenant']>;

/** By their names the guest chooses people. */
export const nameOf = (person?: Pick<Person, 'firstName' | 'middleName' | 'lastName'> | null) =>
  person ? getFullName(person.firstName, person.middleName, person.lastName) : '';
