import { isValidEmail, isValidPhone } from '@/core/contact';
import type { BookingFormValues } from './form';

/** Which of them are not right yet. `isDialled`: the number has to be one that can be dialled. */
export function judgeContact({ name, email, phone }: BookingFormValues, isDialled = false) {
  const wrong: ('name' | 'email' | 'phone')[] = [];
  if (name === '') wrong.push('name');
  if (!isValidEmail(email)) wrong.push('email');
  if (phone === '' || !isValidPhone(phone, isDialled)) wrong.push('phone');
  return wrong;
}
