import { Screens } from '@/analytics/screens';
import type { BrandCode } from '@/core/brand';
import { format, type Text } from '@/i18n/texts';

/** By which the brands' websites know that a guest comes from the app. */
const sourceOf = (brand: BrandCode) => (brand === 'ORX' ? 'Orlimont-Park-App' : 'Tovema-Park-App');

/** Where the guest books a park again. The park decides the page, the running app the source. */
export function getRebookUrl(text: Text, brand: BrandCode, parkCode?: string | null) {
  const page = text(
    parkCode === 'ORX'
      ? 'app.general.pricesAndAvailabilityORX'
      : 'app.general.pricesAndAvailability',
  );
  const source = sourceOf(brand);
  return `${format(page, parkCode ?? '')}?utm_source=${source}&utm_medium=app&utm_campaign=Rebook`;
}

/** Where a guest without a booking finds one. */
export function getHomepageUrl(text: Text, brand: BrandCode) {
  const content = encodeURIComponent(Screens.Reservation);
  return `${text('app.general.homepage')}?utm_source=${sourceOf(brand)}&utm_medium=app&utm_campaign=Retention&utm_content=${content}`;
}
