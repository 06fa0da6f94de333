import { useMetrics } from '@/analytics/metrics';
import byPhone from '@/assets/images/blur-images/bel-de-receptie.jpg';
import byMail from '@/assets/images/blur-images/mail-de-receptie.jpg';
import byWhatsapp from '@/assets/images/blur-images/whatsapp-de-receptie.jpg';
import { sanitizePhone } from '@/core/contact';
import { useText } from '@/i18n/texts';
import { links } from '@/platform/links';
import type { Park } from '@/records/park';
import type { ListItem } from '@/ui/lists/ListItem';

/**
 * Returns list rows for contacting the reception by WhatsApp, e-mail and phone. A row can't be
 * pressed if its number or address is missing.
 */
export function useContactWays(park?: Park): (ListItem & { id: string })[] {
  const text = useText();
  const { logEvent } = useMetrics();
  const { whatsapp, email, phone } = park ?? {};

  const opens = (
    event: 'ContactWhatsapp' | 'ContactMail' | 'ContactCall',
    address?: string | false | null,
  ) =>
    address
      ? () => {
          logEvent(event);
          links.open(address);
        }
      : undefined;

  const rows: (ListItem & { id: string })[] = [
    {
      id: 'mail',
      title: text('app.contactandinfo.mail'),
      subtitle: email ?? undefined,
      localImage: byMail,
      icon: 'mail',
      onPress: opens('ContactMail', email && `mailto:${email}`),
    },
    {
      id: 'call',
      title: text('app.contactandinfo.phone'),
      subtitle: phone ?? undefined,
      localImage: byPhone,
      icon: 'call',
      onPress: opens('ContactCall', phone && `tel:${sanitizePhone(phone)}`),
    },
  ];
  if (whatsapp) {
    rows.unshift({
      id: 'whatsapp',
      title: text('app.contactandinfo.whatsapp'),
      subtitle: text('app.contactandinfo.whatsapp.sub'),
      localImage: byWhatsapp,
      icon: 'whatsapp',
      onPress: opens('ContactWhatsapp', whatsapp),
    });
  }
  return rows.map(row => ({ ...row, blurImage: true }));
}
