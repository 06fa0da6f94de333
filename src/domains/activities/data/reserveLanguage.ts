import { useCulture } from '@/app/i18n/CultureProvider';
import { reserveLanguageCode } from '@/app/i18n/cultures';

/** The guest's language as the reservations take it: by its name. */
export const useReserveLanguage = () => reserveLanguageCode[useCulture().cultureCode ?? 'nl-NL'];
