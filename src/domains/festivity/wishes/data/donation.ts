import { useMetrics } from '@/analytics/metrics';
import { type MessageId, useText } from '@/i18n/texts';
import { links } from '@/platform/links';
import { useGetReservation } from '@/records/reservation';

/** The parks that collect for a good cause, and the texts that hold the addresses of their pages. */
const pages: Partial<Record<string, MessageId>> = {
  PKA: 'app.urls.donatePKA',
  PKB: 'app.urls.donatePKB',
  PKC: 'app.urls.donatePKC',
};

/** `donate` is missing where the park of the stay collects nothing. */
export function useDonation() {
  const text = useText();
  const { logEvent } = useMetrics();
  const { data: booking } = useGetReservation({ includeMeta: false });
  const page = pages[booking?.parkCode ?? ''];
  const donate =
    page &&
    (() => {
      const link = text(page);
      logEvent('ExternalLink', { link, location: 'button' });
      links.open(link);
    });
  return { page, donate };
}
