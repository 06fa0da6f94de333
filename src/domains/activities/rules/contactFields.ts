import type { BookingValues } from '@/app/components/booking/form';
import { isValidEmail, isValidPhone } from '@/app/core/contact';

/** Which of them are not right yet. */
export function judgeContact({ name, email, phone }: BookingValues) {
  const wrong: ('name' | 'email' | 'phone')[] = [];
  if (name === '') wrong.push('name');
  if (!isValidEmail(email)) wrong.push('email');
  if (phone === '' || !isValidPhone(phone)) wrong.push('phone');
  return wrong;
}
