import { useCulture } from '@/i18n/CultureProvider';
import { reserveLanguageCode } from '@/i18n/cultures';

/** The guest's language as the reservations take it: by its name. */
export const useReserveLanguage = () => reserveLanguageCode[useCulture().cultureCode ?? 'nl-NL'];
