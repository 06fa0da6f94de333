import type { BrandCode } from '@/core/brand';

export type CultureCode = 'nl-NL' | 'de-DE' | 'fr-FR' | 'da-DK' | 'en-US';

/** The services take a language as a code or, where something is reserved, as a word. */
export const languageCode = {
  'nl-NL': 'nl',
  'de-DE': 'de',
  'fr-FR': 'fr',
  'da-DK': 'da',
  'en-US': 'en',
} as const;

export const reserveLanguageCode = {
  'nl-NL': 'dutch',
  'de-DE': 'german',
  'fr-FR': 'french',
  'da-DK': 'danish',
  'en-US': 'english',
} as const;

/** Nothing stored, no device language that the brand speaks. */
const DEFAULT_CULTURE: CultureCode = 'nl-NL';

/** The language of a park's content where the park does not offer the guest's. */
export const FALLBACK_CULTURE: CultureCode = 'en-US';

/** What each brand speaks; the first match with the device's language wins. */
export const culturesOf: Record<BrandCode, CultureCode[]> = {
  TVK: ['nl-NL', 'en-US', 'de-DE', 'fr-FR', 'da-DK'],
  ORX: ['nl-NL', 'en-US', 'de-DE'],
};

const isCulture = (text: string | null): text is CultureCode =>
  text !== null && Object.hasOwn(languageCode, text);

export function chooseCulture(
  stored: string | null,
  deviceLocale: string,
  brand: BrandCode,
): CultureCode {
  if (isCulture(stored)) return stored;
  const language = deviceLocale.slice(0, 2);
  return culturesOf[brand].find(culture => culture.startsWith(language)) ?? DEFAULT_CULTURE;
}
