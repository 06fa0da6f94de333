import { useText } from '@/i18n/texts';
import { links } from '@/platform/links';
import { useBrand } from '@/ui/theme/ThemeProvider';
import { getRebookUrl } from '../rules/webPages';

/** The way to a park's prices and availability, for one more stay there. */
export function useRebooking(parkCode?: string | null) {
  const text = useText();
  const { brand } = useBrand();
  const isOrlimont = parkCode === 'ORX';
  return {
    label: text(
      isOrlimont ? 'app.reservation.past.bookAgainORX' : 'app.reservation.past.bookAgainTVK',
    ),
    rebook: () => links.open(getRebookUrl(text, brand, parkCode)),
  };
}
