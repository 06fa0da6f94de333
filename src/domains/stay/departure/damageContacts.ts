import { sanitizePhone } from '@/core/contact';
import type { Park } from '@/records/park';

/**
 * Returns the ways to contact the reception, with the fastest first. Unavailable ones are left out.
 */
export function getDamageContacts(park: Park | undefined, whatsappLabel: string) {
  const { whatsapp, phone, email } = park ?? {};
  return [
    { type: 'whatsapp', icon: 'whatsapp', label: whatsappLabel, url: whatsapp },
    { type: 'phone', icon: 'call', label: phone, url: phone && `tel:${sanitizePhone(phone)}` },
    { type: 'email', icon: 'mail', label: email, url: email && `mailto:${email}` },
  ].filter(contact => contact.url) as Contact[];
}

interface Contact {
  type: string;
  icon: 'whatsapp' | 'call' | 'mail';
  label: string;
  url: string;
}
