import { Screens } from '@/analytics/screens';
import type { BrandCode } from '@/core/brand';
import { format, type Text } from '@/i18n/texts';

/** Returns the `utm_source` that tells the website that the guest comes from this app. */
const sourceOf = (brand: BrandCode) => (brand === 'ORX' ? 'Orlimont-Park-App' : 'Tovema-Park-App');

/**
 * Returns the URL of the web page on which the guest can book a park again. `utm_source` names the
 * app that the guest uses.
 */
export function getRebookUrl(text: Text, brand: BrandCode, parkCode?: string | null) {
  const page = text(
    parkCode === 'ORX'
      ? 'app.general.pricesAndAvailabilityORX'
      : 'app.general.pricesAndAvailability',
  );
  const source = sourceOf(brand);
  return `${format(page, parkCode ?? '')}?utm_source=${source}&utm_medium=app&utm_campaign=Rebook`;
}

/** Returns the URL of the website's homepage, for guests without a booking. */
export function getHomepageUrl(text: Text, brand: BrandCode) {
  const content = encodeURIComponent(Screens.Reservation);
  return `${text('app.general.homepage')}?utm_source=${sourceOf(brand)}&utm_medium=app&utm_campaign=Retention&utm_content=${content}`;
}
