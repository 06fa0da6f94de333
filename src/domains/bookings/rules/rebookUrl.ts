import type { BrandCode } from '@/app/core/brand';
import { format, type Text } from '@/app/i18n/texts';

/** Where the guest books a park again. The park decides the page, the running app the source. */
export function getRebookUrl(text: Text, brand: BrandCode, parkCode?: string | null) {
  const page = text(
    parkCode === 'ORX'
      ? 'app.general.pricesAndAvailabilityORX'
      : 'app.general.pricesAndAvailability',
  );
  const source = brand === 'ORX' ? 'Orlimont-Park-App' : 'Tovema-Park-App';
  return `${format(page, parkCode ?? '')}?utm_source=${source}&utm_medium=app&utm_campaign=Rebook`;
}
