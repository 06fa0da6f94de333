import { useMetrics } from '@/analytics/metrics';
import { type MessageId, useText } from '@/i18n/texts';
import { links } from '@/platform/links';
import { useGetReservation } from '@/records/reservation';

/** Ids of the translated texts that contain the URL for donations, by park code. */
const pages: Partial<Record<string, MessageId>> = {
  PKA: 'app.urls.donatePKA',
  PKB: 'app.urls.donatePKB',
  PKC: 'app.urls.donatePKC',
};

/**
 * Returns `donate`, which opens the park's web page for donations, and `page`, the id of the
 * translated text that contains the URL. Both are undefined if the park has no such web page.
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
