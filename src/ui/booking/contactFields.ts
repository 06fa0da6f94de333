import { isValidEmail, isValidPhone } from '@/core/contact';
import type { BookingFormValues } from './form';

/**
 * Returns the names of the invalid fields. `isDialled` means that the phone number must be ready
 * for dialling: at least 9 characters, and only digits, "+" and parentheses.
 */
export function judgeContact({ name, email, phone }: BookingFormValues, isDialled = false) {
  const wrong: ('name' | 'email' | 'phone')[] = [];
  if (name === '') wrong.push('name');
  if (!isValidEmail(email)) wrong.push('email');
  if (phone === '' || !isValidPhone(phone, isDialled)) wrong.push('phone');
  return wrong;
}
