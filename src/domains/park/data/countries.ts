import { type Text, useText } from '@/i18n/texts';

/** The services' own codes: FL is Liechtenstein, LI Lithuania and AN the Netherlands Antilles. */
const codes =
  'AL AD AM AW AU AZ BE BA BR BN BG CA CN CW CY DK DE EG EE PH FI FR GE GR GB HU IS IE IN ID IL IT JP KW HR LV FL LI LU MK MT MY MA MX MD MC NL AN NZ NG NO UA AT PL PT QA RO RU SM SA RS SG SI SK ES SR TT CZ TN TR AE US BY ZA SE CH';

export const getCountryName = (text: Text, code: string) =>
  text(`app.general.countries.${code}` as 'app.general.countries.NL');

/** The countries that a guest can live in, in the same order in every language. */
export function useGetCountryItems() {
  const text = useText();
  return codes.split(' ').map(value => ({
    value,
    label: getCountryName(text, value),
  }));
}
