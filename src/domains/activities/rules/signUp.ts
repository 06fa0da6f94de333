import { isValidEmail, isValidPhone } from '@/core/contact';
import type { ActivityMeta, ActivityParticipantType } from '../data/activityMeta';

export interface SignupParticipant {
  name: string;
  /** Id of the participant's type, or 0 if the guest hasn't chosen one. */
  type: number;
}

export interface SignupValues {
  persons: SignupParticipant[];
  name: string;
  phone: string;
  email: string;
  /** Accommodation number. It is undefined until the guest types something. */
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

/**
 * Returns the id of the participant's type. If the guest hasn't chosen a type, it is the first one
 * in the list.
 */
export const typeOf = ({ type }: SignupParticipant, types: ActivityParticipantType[]) =>
  type || (types[0]?.id ?? 0);

/**
 * Returns which parts of the form are valid. Each part appears when the part before it is valid.
 */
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

/**
 * Returns the number of participants of each type and their total price. Participants without a
 * name are left out.
 */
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

/**
 * Returns an entry for each participant in the form, even for one without a name. The service
 * expects an object with numbered keys instead of a list.
 */
export const getParticipants = (persons: SignupParticipant[], types: ActivityParticipantType[]) =>
  Object.fromEntries(
    persons.map((person, index) => [
      String(index),
      { id: typeOf(person, types), lastName: person.name },
    ]),
  );
