import { useText } from '@/i18n/texts';
import { links } from '@/platform/links';
import { useBrand } from '@/ui/theme/ThemeProvider';
import { getRebookUrl } from '../rules/webPages';

/** Returns the label and the action of a button that opens the park's prices on the website. */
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
