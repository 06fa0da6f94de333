import { useMetrics } from '@/analytics/metrics';
import { type MessageId, useText } from '@/i18n/texts';
import { links } from '@/platform/links';
import { useGetReservation } from '@/records/reservation';

/** Messages with the URLs for donations, by park code. */
const pages: Partial<Record<string, MessageId>> = {
  PKA: 'app.urls.donatePKA',
  PKB: 'app.urls.donatePKB',
  PKC: 'app.urls.donatePKC',
};

/**
 * Returns the page for donations and a function that opens it. Both are undefined if the park has
 * none.
 */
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
