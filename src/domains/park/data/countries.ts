import { type Text, useText } from '@/i18n/texts';

/**
 * Country codes of the backend services, which differ from ISO 3166: FL is Liechtenstein, LI is
 * Lithuania, and AN is the Netherlands Antilles.
 */
const codes =
  'AL AD AM AW AU AZ BE BA BR BN BG CA CN CW CY DK DE EG EE PH FI FR GE GR GB HU IS IE IN ID IL IT JP KW HR LV FL LI LU MK MT MY MA MX MD MC NL AN NZ NG NO UA AT PL PT QA RO RU SM SA RS SG SI SK ES SR TT CZ TN TR AE US BY ZA SE CH';

export const getCountryName = (text: Text, code: string) =>
  text(`app.general.countries.${code}` as 'app.general.countries.NL');

/**
 * Returns the countries that the guest can select in an address. Their order is the same in every
 * language.
 */
export function useGetCountryItems() {
  const text = useText();
  return codes.split(' ').map(value => ({
    value,
    label: getCountryName(text, value),
  }));
}
