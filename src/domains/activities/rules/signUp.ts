import { isValidEmail, isValidPhone } from '@/core/contact';
import type { ActivityMeta, ActivityParticipantType } from '../data/activityMeta';

export interface SignupParticipant {
  name: string;
  /** 0 until the guest has chosen one. */
  type: number;
}

export interface SignupValues {
  persons: SignupParticipant[];
  name: string;
  phone: string;
  email: string;
  /** Nothing until the guest has typed there. */
  accommodationNumber?: string;
  remarks: string;
  childMayReturnAlone: boolean;
}

export const emptySignup: SignupValues = {
  persons: [{ name: '', type: 0 }],
  name: '',
  phone: '',
  email: '',
  remarks: '',
  childMayReturnAlone: false,
};

/** Who has not chosen is of the first type, also when the types arrive after the name. */
export const typeOf = ({ type }: SignupParticipant, types: ActivityParticipantType[]) =>
  type || (types[0]?.id ?? 0);

/** What is filled in well. Each part of the page appears once the one before it is. */
export function judgeSignup({ persons, name, phone, email, accommodationNumber }: SignupValues) {
  const hasPerson = Boolean(persons[0]?.name);
  const hasName = hasPerson && name !== '';
  const hasPhone = hasName && phone !== '' && isValidPhone(phone);
  const hasEmail = hasPhone && isValidEmail(email);
  const isComplete =
    hasEmail && accommodationNumber !== undefined && Number.isFinite(Number(accommodationNumber));
  return { hasPerson, hasName, hasPhone, hasEmail, isComplete };
}

export interface ParticipantGroup {
  id: string;
  label: string;
  amount: number;
  price: number;
}

/** A row for each type of participant. Who has no name yet is not on it. */
export function getBill(
  persons: SignupParticipant[],
  types: ActivityParticipantType[],
): ParticipantGroup[] {
  const rows = new Map<number, ParticipantGroup>();
  for (const person of persons.filter(({ name }) => name !== '')) {
    const id = typeOf(person, types);
    const type = types.find(each => each.id === id);
    const row = rows.get(id) ?? { id: String(id), label: type?.name ?? '', amount: 0, price: 0 };
    row.amount += 1;
    row.price += Number(type?.price ?? 0);
    rows.set(id, row);
  }
  return [...rows.values()];
}

export const getDeposit = (meta: ActivityMeta | null | undefined, participants: number) =>
  (meta?.deposit ?? 0) * (meta?.depositType === 'PERSON' ? participants : 1);

/** As the service takes them: a record with a member for each, those without a name as well. */
export const getParticipants = (persons: SignupParticipant[], types: ActivityParticipantType[]) =>
  Object.fromEntries(
    persons.map((person, index) => [
      String(index),
      { id: typeOf(person, types), lastName: person.name },
    ]),
  );
