import { isValidEmail, isValidPhone } from '@/core/contact';
import type { BookingFormValues } from './form';

/**
 * Returns the names of the invalid fields. `isDialled` requires a phone number that can be dialled.
 */
export function judgeContact({ name, email, phone }: BookingFormValues, isDialled = false) {
  const wrong: ('name' | 'email' | 'phone')[] = [];
  if (name === '') wrong.push('name');
  if (!isValidEmail(email)) wrong.push('email');
  if (phone === '' || !isValidPhone(phone, isDialled)) wrong.push('phone');
  return wrong;
}
