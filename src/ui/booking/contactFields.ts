import { isValidEmail, isValidPhone } from '@/core/contact';
import type { BookingFormValues } from './form';

/**
 * Returns the names of the invalid fields. With `isDialled`, a phone number needs at least 9
 * characters, and can only contain digits, "+" and parentheses.
 */
export function judgeContact({ name, email, phone }: BookingFormValues, isDialled = false) {
  const wrong: ('name' | 'email' | 'phone')[] = [];
  if (name === '') wrong.push('name');
  if (!isValidEmail(email)) wrong.push('email');
  if (phone === '' || !isValidPhone(phone, isDialled)) wrong.push('phone');
  return wrong;
}
